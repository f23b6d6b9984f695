import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { FactBlock } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { InquiryStatusTag } from '#/pages/Panel/Leads/InquiryStatusTag';
import type { InquiryRow } from '../Inquiry';
import { sanitize } from './sanitize';

type Props = ListRowProps<InquiryRow> & { onOpen: (inquiry: InquiryRow) => void };

export function InquiryListItem({ item: inquiry, isUnavailable, onOpen }: Props) {
  const { firstName, lastName, unitName, buildingName, phoneNumbers, dateCreated } = inquiry;
  const texts = strings.inquiry.row;
  const location = [unitName, buildingName].filter(Boolean).join(', ');
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={[firstName, lastName].filter(Boolean).join(' ')}
      rightItem={<InquiryStatusTag status={inquiry.inquiryStatus} />}
      callBackHandler={() => onOpen(inquiry)}
      rows={
        <>
          <FactBlock>
            <LastMessage inquiry={inquiry} />
          </FactBlock>
          <KeyValueRow isPlain title={texts.location} value={location} />
          <KeyValueRow isPlain isBold title={texts.subStatus} value={inquiry.inquirySubStatus} />
          <KeyValueRow title={texts.dateCreated} value={toDateDisplayFormat(dateCreated)} />
          {phoneNumbers.length > 0 && (
            <KeyValueRow isPlain title={texts.phone} value={phoneNumbers.map(formatPhoneNumber).join(', ')} />
          )}
        </>
      }
    />
  );
}

/** What was said last. Employees' words begin with who has said them, or that they are for colleagues. */
function LastMessage({ inquiry }: { inquiry: InquiryRow }) {
  const { isLastMessageInternal, lastMessageSenderName, lastMessageSenderType } = inquiry;
  const { internalNotes, SystemAutomatedGenerated } = strings.common;
  const isFromEmployee = lastMessageSenderType !== 'LeadContact';
  const author = isLastMessageInternal ? internalNotes : (lastMessageSenderName ?? '');
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 6,
        marginVertical: 2,
        paddingHorizontal: 8,
        paddingVertical: 3,
        borderRadius: 5,
        backgroundColor: Colors.MONO_5,
      }}
    >
      {isFromEmployee && (
        <View
          style={{
            width: 20,
            height: 20,
            borderRadius: 10,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: 'white',
          }}
        >
          {isLastMessageInternal ? (
            <Icon source="lock" size={12} color={Colors.blue_2} />
          ) : (
            <Icon source="account-arrow-right" size={16} color={Colors.green_1} />
          )}
        </View>
      )}
      <Text numberOfLines={1} style={{ flex: 1, fontSize: 15, lineHeight: 20, color: Colors.gunPowder }}>
        {isFromEmployee && <Text style={{ fontSize: 15, fontWeight: '700' }}>{`${author}: `}</Text>}
        {sanitize(inquiry.lastMessageContent) || SystemAutomatedGenerated}
      </Text>
    </View>
  );
}
