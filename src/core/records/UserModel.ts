import { config } from '../config';
import { constants } from '../constants';
import { dateLocale } from '../dates';
import { strings } from '../texts/strings';
import type { SelectValue } from './SelectValue';

export const UserTypeNumber = { Manager: 1, Tenant: 2 };

/** A kind travels as a number or as a text. */
type Kind = number | string | null | undefined;

/** The current user, as the server tells it. */
export interface User {
  id: number;
  type: number | string;
  userType: number;
  name: string;
  firstName: string;
  lastName: string;
  email: string;
  mobileNumber?: string;
  language: string;
  permissions: Record<string, any>;
  geolocationUserSetting?: { forceTracking?: boolean; [key: string]: any };
  isShowIntercom?: boolean;
  intercomUserId?: string;
  intercomUserType?: string;
  intercomEmail?: string;
  intercomUserHash?: string;
  intercomUserHashiOS?: string;
  intercomUserHashAndroid?: string;
  userConsents?: { eventType: string; expirationTime?: string }[];
  contact24Hours?: boolean;
  notifyFrom?: any;
  notifyTo?: any;
  notificationOptionsEmail?: boolean;
  notificationOptionsSms?: boolean;
  notificationOptionsVoice?: boolean;
  pushNotification?: boolean;
  isReceiveOffers?: boolean;
  isReceiveProductNewsLetters?: boolean;
  isQuorvaneAccount?: boolean;
  isHopemAccount?: boolean;
  /** The company's logo with its title, as served. */
  logo?: object | null;
  accountId?: number;
  accountName?: string;
  /** "true" or "false". */
  tenantCanOnlinePay?: string;
}

/** Exactly one of the domains, in the same letters, after the first at sign. */
const isAt = (domains: string[], email: string | null | undefined) =>
  domains.includes(email?.split('@')[1] ?? '');

/** The people who make this app: they accept the terms of the support chat before they use it. */
export const isQarvUser = (email: string | null | undefined) =>
  !email?.startsWith('@') && isAt(config.supportDomains, email);

export const UserModel = {
  /** What the reply lacks is missing in the record too. */
  fromJson: (reply: { data?: any; permissions?: any } | null | undefined): User => ({
    ...reply?.data,
    permissions: reply?.permissions,
  }),

  isTenant: (kind: Kind) => kind === UserTypeNumber.Tenant || kind === 'Tenant',
  isManager: (kind: Kind) => kind === UserTypeNumber.Manager || kind === 'Manager',
  /** Messages by the company's own people carry "Internal". */
  isInternal: (kind: Kind) => kind === UserTypeNumber.Manager || kind === 'Internal',

  /** The initials of the first two words. */
  shortName: (name: string | null | undefined) =>
    name
      ?.split(' ')
      .slice(0, 2)
      .map((word) => [...word][0] ?? '')
      .join('')
      .toUpperCase() || undefined,

  /** Texts and dates are in the user's language from now on. */
  setLanguage(user: Pick<User, 'language'> | null | undefined) {
    if (!user?.language) return;
    strings.setLanguage(user.language);
    dateLocale.setLanguage(user.language);
  },

  /** The company's own staff may send themselves test notifications. */
  isInternalUser: (email: string | null | undefined) => isAt(constants.InternalEmails, email),

  // Functions, because the labels follow the language.
  USER_LANGUAGE_OPTIONS: (): SelectValue<string>[] => [
    { name: strings.profileSettings.row.englishOwnLanguage, value: 'en' },
    { name: strings.profileSettings.row.frenchOwnLanguage, value: 'fr' },
  ],
  USER_GENDER_OPTIONS: (): SelectValue<string>[] => [
    { name: strings.enums['Sex-NotSpecified'], value: 'NotSpecified' },
    { name: strings.enums['Sex-Male'], value: 'Male' },
    { name: strings.enums['Sex-Female'], value: 'Female' },
  ],
};
