import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';

type Props = {
  /** HTML. */
  message?: string | null;
  /** Heads the editor. */
  modalTitle: string;
  /** Called once the editor saves. */
  updateMessage: (html: string) => void;
  canUseTemplate?: boolean;
};

/** Opens the editor of a formatted text: "Add" while there is none, then "Edit". */
export function AddRichTextButton({ message, modalTitle, updateMessage, canUseTemplate = false }: Props) {
  const { Add, Edit } = strings.common;
  const open = useTap(() =>
    NavigationManager.panel.push('MessageModal', {
      title: modalTitle,
      message,
      canUseTemplate,
      onSave: updateMessage,
    }),
  );
  return (
    <TouchableOpacity accessibilityRole="button" onPress={open} hitSlop={12}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 5 }}>
        <Icon source="pencil-outline" size={18} color={Colors.governorBay} />
        <Text style={{ color: Colors.governorBay }}>{message ? Edit : Add}</Text>
      </View>
    </TouchableOpacity>
  );
}
