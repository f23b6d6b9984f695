import { TouchableOpacity } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { useTap } from '#/components/theme/useTap';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';

/** For a page without the stack's header. On a picture it has a ground of its own. */
export function BackButton({ isPlain }: { isPlain: boolean }) {
  const goBack = useTap(NavigationManager.panel.goBack);
  return (
    <TouchableOpacity
      role="button"
      accessibilityLabel={strings.common.back}
      onPress={() => goBack()}
      style={{
        width: 40,
        height: 40,
        borderRadius: 20,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: isPlain ? undefined : 'rgba(255, 255, 255, 0.8)',
      }}
    >
      <Icon source="chevron-left" size={32} color={isPlain ? 'white' : Colors.MONO_1} />
    </TouchableOpacity>
  );
}
