import { EmailRegex } from '#/core/constants';
import { optionalEmail, optionalPhone, required } from '#/frame/rules';

/** What every form for a new lead contact asks. */
export interface NewContact {
  firstName: string;
  lastName: string;
  email: string;
  mobilePhoneNumber: string;
  homePhoneNumber: string;
  /** "en" or "fr". */
  language: string;
}

export const newContact: NewContact = {
  firstName: '',
  lastName: '',
  email: '',
  mobilePhoneNumber: '',
  homePhoneNumber: '',
  language: 'en',
};

export const contactRules = {
  firstName: required,
  lastName: required,
  email: optionalEmail,
  mobilePhoneNumber: optionalPhone,
  homePhoneNumber: optionalPhone,
};

export const isEmail = (text: string) => EmailRegex.test(text);

/** As the server takes it: what was emptied again is left out. */
export const contactBody = (contact: NewContact) => ({
  firstName: contact.firstName,
  lastName: contact.lastName,
  email: contact.email || undefined,
  mobilePhoneNumber: contact.mobilePhoneNumber || undefined,
  homePhoneNumber: contact.homePhoneNumber || undefined,
  language: contact.language === 'en' ? ('english' as const) : ('french' as const),
});
