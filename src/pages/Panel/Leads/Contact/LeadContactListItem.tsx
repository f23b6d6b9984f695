import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { formatPhoneNumber, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { InquiryStatusTag } from '../InquiryStatusTag';
import type { LeadContactRow } from '../LeadContact';

type Props = ListRowProps<LeadContactRow> & { onOpen: (contact: LeadContactRow) => void };

export function LeadContactListItem({ item: contact, isUnavailable, onOpen }: Props) {
  const { firstName, lastName, units, buildings, phoneNumber, numberOfInquiries } = contact;
  const { LastUpdated, PhoneNumber } = strings.common;
  const location = [units, buildings].filter(Boolean).join(' , ');
  const updated = toDateDisplayFormat(contact.lastUpdateDate);
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={[firstName, lastName].filter(Boolean).join(' ') || contact.name}
      rightItem={<InquiryStatusTag status={contact.lastInquiryStatus} />}
      callBackHandler={() => onOpen(contact)}
      rows={
        <>
          <KeyValueRow value={location} />
          <KeyValueRow title={LastUpdated} value={updated} />
          {phoneNumber.length > 0 && (
            <KeyValueRow isPlain title={PhoneNumber} value={phoneNumber.map(formatPhoneNumber).join(', ')} />
          )}
          <KeyValueRow title={strings.inquiry.title} value={numberOfInquiries} />
        </>
      }
    />
  );
}
