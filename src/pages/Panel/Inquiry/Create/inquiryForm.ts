import { htmltoPlainText } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { optionalEmail, required } from '#/frame/rules';
import type { Rules } from '#/frame/useForm';
import type { InquiryMessage } from '../InquiryService';
import type { LeadValues } from '../LeadFields';
import { emailBody, newLeadValues } from '../LeadFields';

export interface NewInquiry extends LeadValues {
  sendsMessage: boolean;
  notifiesAgent: boolean;
  /** HTML, as the notes. */
  message: string;
  internalNotes: string;
  tags: string[];
}

export const newInquiry: NewInquiry = {
  ...newLeadValues,
  sendsMessage: true,
  notifiesAgent: false,
  message: '',
  internalNotes: '',
  tags: [],
};

export const inquiryRules: Rules<NewInquiry> = {
  leadContactEmail: (email, { leadContact }) =>
    !leadContact?.primaryEmail && (required(email) || optionalEmail(email)),
  message: (html, { sendsMessage }) =>
    sendsMessage && htmltoPlainText(html).trim().length < 10 && strings.inquiryCreate.messageMin10,
};

/** A message that continues one of the lead contact's conversations. */
export const messageBody = (inquiry: NewInquiry, attachmentsTemporaryIds: number[]): InquiryMessage => ({
  messageContents: inquiry.message,
  isNotifyLeadContact: true,
  isNotifyEmployee: inquiry.notifiesAgent,
  attachmentsTemporaryIds,
  tags: inquiry.tags,
  ...emailBody(inquiry),
});

export const inquiryBody = (inquiry: NewInquiry, attachmentsTemporaryIds: number[]) => ({
  ...messageBody(inquiry, attachmentsTemporaryIds),
  leadContactId: inquiry.leadContact!.leadContactId,
  conversationId: -1,
  buildingId: inquiry.buildingId,
  unitId: inquiry.unitId,
  internalNotes: inquiry.internalNotes,
  isNotifyLeadContact: inquiry.sendsMessage,
  notifyAgentAndAssignedEmployee: inquiry.notifiesAgent,
});
