import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { toDateDisplayFormat } from '#/core/formats';
import { decodeHTMLEntities, htmltoPlainText } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import { ContactTable } from './ContactTable';

interface Inquiry {
  inquiryId: number;
  created: string;
  unitName?: string | null;
  /** HTML. */
  lastMessageContent?: string | null;
}

const MAX_LENGTH = 100;

/** The beginning of a message as plain text. */
function shorten(html?: string | null) {
  const text = decodeHTMLEntities(htmltoPlainText(decodeHTMLEntities(html ?? ''))).trim();
  return text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH)}...` : text;
}

/** What a lead contact has asked about. */
export function LeadInquiryCard({ leadContactId }: { leadContactId: number }) {
  const texts = strings.leadsContact;
  const canOpen = hasPage('InquiryDetails');
  return (
    <ContactTable<Inquiry>
      title={strings.inquiryDashboard.inquires}
      leadContactId={leadContactId}
      name="inquiries"
      headers={[
        { name: texts.dateAndTime, width: '35%' },
        { name: strings.common.Unit, width: '25%' },
        { name: texts.lastMessage, width: '40%' },
      ]}
      toCells={({ inquiryId: id, created, unitName, lastMessageContent }) => {
        const link = canOpen && {
          textColor: Colors.governorBay,
          onClick: () => NavigationManager.panel.push('InquiryDetails', { id }),
        };
        return {
          date: { value: toDateDisplayFormat(created, constants.date.fullFormat), ...link },
          unit: { value: unitName },
          message: { value: shorten(lastMessageContent), ...link },
        };
      }}
    />
  );
}
