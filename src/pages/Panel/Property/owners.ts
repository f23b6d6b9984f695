import type { RecordSource } from '#/components/documents/records';
import { records } from '#/components/documents/records';
import { getLangFromCode, toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

type Text = string | null;

/** What the details of all three kinds of owner have. */
interface OwnerJson {
  /** The owner's id in every path. */
  stakeholderId: number;
  stakeholderName: string;
  language?: Text;
  stakeholderAddress?: { addressLocation?: Text; formattedPhoneNumber?: Text; faxNumber?: Text } | null;
  mobileNumber?: Text;
  email?: Text;
  internalNotes?: Text;
}

interface TaxNumbers {
  companyLegalName?: Text;
  federalTaxNumber?: Text;
  provincialTaxNumber?: Text;
}

export interface OwnedProperty {
  buildingId?: number | null;
  propertyName: string;
  propertyType?: Text;
  address?: Text;
}

export interface IndividualOwnerJson extends OwnerJson {
  firstName?: Text;
  lastName?: Text;
  additionalAddress?: Text;
  phoneNumber?: Text;
  phoneNumberExtension?: Text;
  faxNumber?: Text;
  coOwners?: { id?: number; name: string; mobileNumber?: Text; email?: Text; language?: Text }[] | null;
  propertyList?: OwnedProperty[] | null;
  /** Shares are fractions of 1. */
  companyShareList?: { name: string; sharePercentage: number }[] | null;
}

export interface CorporateOwnerJson extends OwnerJson, TaxNumbers {
  invoiceMemo?: Text;
  invoiceMemoFr?: Text;
  /** This company manages the properties. */
  isDefaultCompany?: boolean;
  /** Shares are fractions of 1. */
  shareHoldersList?: { stakeholderId?: number; stakeholderName: string; sharePercentage: number }[] | null;
  companyBuildingList?: OwnedProperty[] | null;
}

export interface CondoAssociationJson extends OwnerJson, TaxNumbers {
  fiscalYearEndDate?: Text;
}

/** The rights that come with an owner's details. */
export type OwnerPermissions = { canEdit?: boolean };

const individualColumns = {
  id: 'int',
  name: 'string',
  address: 'string?',
  mobileNumber: 'string?',
  email: 'string?',
  numberOfBuildings: 'int',
  numberOfUnits: 'int',
  numberOfCompanies: 'int',
  balance: 'float?',
  unBilledBalance: 'float?',
} as const;

const corporateColumns = {
  id: 'int',
  name: 'string',
  companyLegalName: 'string?',
  isDefaultCompany: 'bool?',
  primaryContact: 'string?',
  address: 'string?',
  numberOfBuildings: 'int',
  numberOfUnits: 'int',
  balance: 'float?',
  unBilledBalance: 'float?',
} as const;

const condoColumns = {
  id: 'int',
  name: 'string',
  address: 'string?',
  federalTaxNumber: 'string?',
  provincialTaxNumber: 'string?',
  fiscalYearEndDate: 'string?',
  note: 'string?',
  balance: 'float?',
  unBilledBalance: 'float?',
} as const;

export type IndividualOwnerRow = RowOf<typeof individualColumns>;
export type CorporateOwnerRow = RowOf<typeof corporateColumns>;
export type CondoAssociationRow = RowOf<typeof condoColumns>;

/** What the lists of the three kinds have in common, and the page that each opens. */
const ownerModel = (record: RecordSource, list: string, key: string, route: string) => ({
  ...record,
  detailsUrl: record.baseUrl,
  baseUrl: `${record.baseUrl}/${list}`,
  filtersKey: `${key}-filters`,
  permissionsKey: `${key}-permissions`,
  useMetadata: true,
  modelKey: 'owners.filters',
  getDetailsRoute: ({ stakeholderId, stakeholderName }: OwnerJson) => ({
    route,
    params: { stakeholderId, stakeholderName },
  }),
});

/** Long values stand under their labels. */
const cardOf = (rows: Parameters<typeof KeyValueCard.rows>[0]) => KeyValueCard.rows(rows, true);

const languageName = (code?: Text) => getLangFromCode(code ?? '');

export const IndividualOwner = {
  ...ownerModel(records.individualOwner, 'Owners', 'individual-owner', 'OwnersIndividualOwnersDetail'),
  schema: { name: 'IndividualOwner', primaryKey: 'id', properties: individualColumns },

  getInformationCard(owner: IndividualOwnerJson) {
    const labels = strings.individualOwnerDetails.informations;
    const { phoneNumber, phoneNumberExtension: extension } = owner;
    return cardOf([
      [labels.firstName, owner.firstName],
      [labels.lastName, owner.lastName],
      [labels.language, languageName(owner.language)],
      [labels.stakeholderAddress, owner.stakeholderAddress?.addressLocation],
      [labels.additionalAddress, owner.additionalAddress],
      [
        labels.phoneNumber,
        phoneNumber && extension ? `${phoneNumber} ${labels.phoneExtension} ${extension}` : phoneNumber,
        'phone',
      ],
      [labels.mobileNumber, owner.mobileNumber, 'phone'],
      [labels.faxNumber, owner.faxNumber],
      [labels.email, owner.email, 'email'],
    ]);
  },
} satisfies ListModel<IndividualOwnerRow> & Record<string, unknown>;

export const CorporateOwner = {
  ...ownerModel(records.corporateOwner, 'Companies', 'corporate-owner', 'OwnersCorporateOwnersDetail'),
  schema: { name: 'CorporateOwner', primaryKey: 'id', properties: corporateColumns },

  getInformationCard(owner: CorporateOwnerJson) {
    const labels = strings.corporateOwnerDetails.information;
    const { addressLocation, formattedPhoneNumber, faxNumber } = owner.stakeholderAddress ?? {};
    return cardOf([
      [labels.stakeholderName, owner.stakeholderName],
      [labels.companyLegalName, owner.companyLegalName],
      [labels.language, languageName(owner.language)],
      [labels.addressLocation, addressLocation],
      [labels.phoneNumber, formattedPhoneNumber, 'phone'],
      [labels.mobileNumber, owner.mobileNumber, 'phone'],
      [labels.faxNumber, faxNumber],
      [labels.email, owner.email, 'email'],
    ]);
  },

  getTaxInfoCard(owner: CorporateOwnerJson) {
    const labels = strings.corporateOwnerDetails.information;
    return cardOf([
      [labels.federalTaxNumber, owner.federalTaxNumber],
      [labels.provincialTaxNumber, owner.provincialTaxNumber],
    ]);
  },

  getInvoiceMemoCard(owner: CorporateOwnerJson) {
    const labels = strings.corporateOwnerDetails.information;
    return cardOf([
      [labels.invoiceMemoEn, owner.invoiceMemo],
      [labels.invoiceMemoFr, owner.invoiceMemoFr],
    ]);
  },
} satisfies ListModel<CorporateOwnerRow> & Record<string, unknown>;

export const CondoAssociation = {
  ...ownerModel(
    records.condoAssociation,
    'Associations',
    'condo-association',
    'OwnersCondoAssociationsDetail',
  ),
  schema: { name: 'CondoAssociation', primaryKey: 'id', properties: condoColumns },

  getDetailsCard(association: CondoAssociationJson) {
    const labels = strings.condoAssociationDetails.details;
    return cardOf([
      [labels.stakeholderName, association.stakeholderName],
      [labels.companyLegalName, association.companyLegalName],
      [labels.language, languageName(association.language)],
      [labels.addressLocation, association.stakeholderAddress?.addressLocation],
      [labels.federalTaxNumber, association.federalTaxNumber],
      [labels.provincialTaxNumber, association.provincialTaxNumber],
      [labels.fiscalYearEndDate, toDateDisplayFormat(association.fiscalYearEndDate)],
    ]);
  },
} satisfies ListModel<CondoAssociationRow> & Record<string, unknown>;

export interface BoardMemberJson {
  id?: number;
  role: string;
  name: string;
  startDate?: Text;
  endDate?: Text;
  /** "Active" while the member is on the board. */
  status?: Text;
}

/** The board of a condo association, by the id of the association. */
export const BoardMember = {
  baseUrl: 'Stakeholders',
  urlSuffix: 'Association/Members',
  detailsKey: 'board-member-details',
} satisfies ListModel;
