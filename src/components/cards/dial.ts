import { callPhoneNumber } from '#/platform/links';

/** Calls the number of a card. An extension after it, as in "514 555-0123 ext. 12", is for the person who answers. */
export const dial = (phone: string) => callPhoneNumber(phone.split(/[a-z]/i)[0].trim());
