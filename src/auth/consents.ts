import type { RequestError } from '#/network/errors';
import { NetworkRequest } from '#/network/NetworkRequest';

/** A legal document of the account, as the server tells it. */
export interface ConsentDocument {
  documentLanguage: string | number;
  documentType: string;
  documentVersion: string;
  documentUserType: number;
  documentHash?: string;
  customText?: string;
  customTextLanguage?: number;
}

/** What the acceptance of the terms of service sends. */
export interface AcceptedTerms {
  acceptedDocuments: ConsentDocument[];
  isAcceptTermsAndConditions: boolean;
  isReceiveOffers: boolean;
  isReceiveProductNewsLetters: boolean;
  uuid: '';
  uuidType: '';
}

export interface ConsentRecord extends ConsentDocument {
  eventType: string;
  eventSubtype: string;
  consentType: number;
  uuid: '';
  uuidType: '';
  customText: string;
  customTextLanguage: number;
  customTextHash: '';
  relatedThirdParty: '';
}

/** Nothing where the company has no such document. */
export async function fetchDocument(
  path: string,
  accessToken?: string | null,
): Promise<ConsentDocument | undefined> {
  try {
    return (await new NetworkRequest(path).prepare({ accessToken }).execute())?.data;
  } catch (error) {
    if ((error as RequestError).response?.status !== 404) throw error;
  }
}

export const languageNumber = (language: string) => (language === 'en' ? 0 : 1);

/** The record of one consent to a document. Without an event of its own the document's type names it. */
export function toConsentRecord(
  { documentLanguage, documentType, documentVersion, documentUserType, documentHash }: ConsentDocument,
  language: string,
  consentType: number,
  customText = '',
  event: { eventType: string; eventSubtype: string } = {
    eventType: documentType,
    eventSubtype: documentType,
  },
): ConsentRecord {
  return {
    documentLanguage,
    documentType,
    documentVersion,
    documentUserType,
    documentHash,
    eventType: event.eventType,
    eventSubtype: event.eventSubtype,
    consentType,
    uuid: '',
    uuidType: '',
    customText,
    customTextLanguage: languageNumber(language),
    customTextHash: '',
    relatedThirdParty: '',
  };
}
