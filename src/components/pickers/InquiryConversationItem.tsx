import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { stripHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';
import type { SelectItemProps } from './SelectItem';
import { SelectItem } from './SelectItem';

/** The row of a conversation: how it begins, its unit, date and building. */
export function InquiryConversationItem(props: SelectItemProps) {
  if (!props.option.item) return <SelectItem {...props} />;
  const { messageContent, unitName, messageDate = dayjs(), buildingName } = props.option.item;
  return (
    <SelectItem {...props}>
      <View aria-hidden>
        <Icon source="message-outline" size={15} color={Colors.MONO_2} />
      </View>
      <Text style={{ flex: 1, marginLeft: 5, paddingVertical: 5, color: Colors.MONO_2 }}>
        {stripHtml(messageContent ?? '').slice(0, 8)}
        <Text style={{ color: Colors.MONO_1 }}>
          {' '}
          | {strings.common.Unit} {unitName || '?'}{' '}
        </Text>
        ({toDateDisplayFormat(messageDate)}) - {buildingName}
      </Text>
    </SelectItem>
  );
}
