import { IconBtn } from '#/components/buttons/IconBtn';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';

/** For a page without the stack's header. On a picture it has a ground of its own. */
export function BackButton({ isPlain }: { isPlain: boolean }) {
  const goBack = useTap(NavigationManager.panel.goBack);
  return (
    <IconBtn
      icon="chevron-left"
      label={strings.common.back}
      size={28}
      color={isPlain ? 'white' : Colors.MONO_1}
      ground={isPlain ? undefined : 'rgba(255, 255, 255, 0.8)'}
      onPress={() => goBack()}
    />
  );
}
