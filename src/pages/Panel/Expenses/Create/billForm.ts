import type { Dayjs } from '#/core/dates';
import type { BillBuilding, BillOptions, BillUnit, Payee, Payor, Tax } from '../BillService';

export interface LineItem {
  id: string;
  itemName: string;
  /** As typed, so that "1." can become "1.5". */
  quantity: string;
  price: string | null;
}

/** A fee, or a discount when its price is negative. */
export interface Fee {
  id: string;
  description: string;
  isPercentage: boolean;
  quantity: string;
  price: string | null;
}

/** The ticket that a bill is for. */
export interface BillTicket {
  id?: number;
  generatedId?: string | null;
  category?: string | null;
  categoryId?: number | null;
  descriptionFirst100?: string | null;
  locationBuilding?: string | null;
  locationBuildingId?: number | null;
  locationUnit?: string | null;
  locationUnitId?: number | null;
}

/** A single tax, or a group of them. */
export interface TaxChoice {
  id: number | string;
  name: string;
  groupId: number | null;
  taxes: Tax[];
}

/** Days after the billing date; -1 are as many as the user says. */
export const CUSTOM_DAYS = -1;

export interface BillForm {
  payor: Payor;
  payee: Payee;
  /** Of a condominium: one of its owners is billed, not the association. */
  isCondoOwner: boolean;
  ticket: BillTicket | null;
  buildingId: number | null;
  unitId: number | null;
  vendorId: number | null;
  billNumber: string;
  projectId: number | null;
  billingDate: Dayjs | null;
  hasDueDate: boolean;
  dueDays: number;
  customDays: string;
  categoryId: number | null;
  subCategoryId: number | null;
  tags: string[];
  description: string;
  isBillableToOwner: boolean;
  lineItems: LineItem[];
  hasFees: boolean;
  fees: Fee[];
  tax: TaxChoice | null;
  isTaxOverwritten: boolean;
  /** By the id of the tax. */
  taxAmounts: Record<number, string>;
  isPaid: boolean;
  paymentMethod: string | null;
  paymentDate: Dayjs | null;
  chequeNumber: string;
}

/** What the form offers at the moment; undefined is still on its way. */
export interface BillChoices {
  buildings?: BillBuilding[];
  units?: BillUnit[];
  taxes?: TaxChoice[];
  options?: BillOptions;
}

export const newBill = (ticket: BillTicket | null, vendorId: number | null): BillForm => ({
  payor: 'PropertyManagement',
  payee: 'Vendor',
  isCondoOwner: false,
  ticket,
  buildingId: ticket?.locationBuildingId ?? null,
  unitId: ticket?.locationUnitId ?? null,
  vendorId,
  billNumber: '',
  projectId: null,
  billingDate: null,
  hasDueDate: false,
  dueDays: 0,
  customDays: '',
  categoryId: null,
  subCategoryId: null,
  tags: [],
  description: '',
  isBillableToOwner: false,
  lineItems: [],
  hasFees: false,
  fees: [],
  tax: null,
  isTaxOverwritten: false,
  taxAmounts: {},
  isPaid: false,
  paymentMethod: null,
  paymentDate: null,
  chequeNumber: '',
});

/** The projects of a building, or all without one. */
export const projectsFor = ({ availableProjects }: BillOptions, buildingId: number | null) =>
  buildingId
    ? (availableProjects ?? []).filter(({ projectBuildings }) =>
        projectBuildings?.some(({ id }) => id === buildingId),
      )
    : (availableProjects ?? []);

export const subCategoriesOf = ({ availableExpenseCategories }: BillOptions, categoryId: number | null) =>
  availableExpenseCategories?.find(({ id }) => id === categoryId)?.expenseSubCategories ?? [];

/** A choice that is no longer offered does not count; options on their way take nothing away. */
const offered = <Id extends number | string>(id: Id | null, options?: { id: Id }[]) =>
  !options || options.some((option) => option.id === id) ? id : null;

/**
 * What counts of all that was typed and chosen: a choice whose field is hidden, or whose options don't hold it
 * any more, does not. The form shows this, checks this and sends this, and forgets nothing.
 */
export function countedBill(form: BillForm, { buildings, units, taxes, options }: BillChoices) {
  const { payor, hasDueDate, isPaid } = form;
  const buildingId = offered(form.buildingId, buildings);
  const isCondo = payor === 'Owner' && !!buildings?.find(({ id }) => id === buildingId)?.isCondo;
  const isCondoOwner = isCondo && form.isCondoOwner;
  const isPayeeOffered = payor === 'Owner' && (form.payee !== 'CondoAssociation' || isCondoOwner);
  const payee: Payee = isPayeeOffered ? form.payee : 'Vendor';
  const hasFees = payee !== 'Vendor' && form.hasFees;
  const categoryId = offered(form.categoryId, options?.availableExpenseCategories);
  const tax = offered(form.tax?.id ?? null, taxes) === null ? null : form.tax;
  const paymentMethod = isPaid ? form.paymentMethod : null;
  return {
    ...form,
    payee,
    isCondo,
    isCondoOwner,
    buildingId,
    unitId: buildingId ? offered(form.unitId, units) : null,
    vendorId: payee === 'Vendor' ? form.vendorId : null,
    projectId: offered(form.projectId, options && projectsFor(options, buildingId)),
    dueDays: hasDueDate ? form.dueDays : 0,
    categoryId,
    subCategoryId: offered(form.subCategoryId, options && subCategoriesOf(options, categoryId)),
    isBillableToOwner: payor === 'PropertyManagement' && form.isBillableToOwner,
    hasFees,
    fees: hasFees ? form.fees : [],
    tax,
    isTaxOverwritten: !!tax && form.isTaxOverwritten,
    paymentMethod,
    paymentDate: isPaid ? form.paymentDate : null,
    chequeNumber: paymentMethod === 'Check' ? form.chequeNumber : '',
  };
}

export type CountedBill = ReturnType<typeof countedBill>;
