import { strings } from '#/core/texts/strings';
import type { CallLogJson } from '../CallLog';

/** How far a call can be while it is open, or closed. */
export const subStatusesOf = ({ subStatusOptions }: CallLogJson, status: 'Open' | 'Closed') =>
  (subStatusOptions?.find((group) => group.inquiryStatusName === status)?.subStatuses ?? []).map((one) => ({
    value: one.id,
    name: strings.getLanguage() === 'en' ? one.inquirySubStatusEn : one.inquirySubStatusFr,
  }));
