import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { stripHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';

export interface RecentConversation {
  /** HTML. */
  messageContent?: string | null;
  messageDate?: string | null;
  unitName?: string | null;
  buildingName?: string | null;
}

/** A conversation in one line: how it begins, its unit, date and building. */
export const InquiryConversionRow = ({ item }: { item: RecentConversation }) => (
  <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 }}>
    <View aria-hidden>
      <Icon source="message-outline" size={15} color={Colors.MONO_2} />
    </View>
    <Text numberOfLines={1} style={{ flex: 1, color: Colors.MONO_2 }}>
      {stripHtml(item.messageContent ?? '').slice(0, 8)}
      <Text style={{ color: Colors.MONO_1 }}>
        {' '}
        | {strings.common.Unit} {item.unitName || '?'}{' '}
      </Text>
      ({useNow(() => toDateDisplayFormat(item.messageDate ?? dayjs()))}) - {item.buildingName}
    </Text>
  </View>
);
