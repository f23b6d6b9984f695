import { names } from '../names';

const propertyType = {
  list: 'LIST',
  bool: 'BOOL',
  date: 'DATE',
  numberRange: 'NUMBER_RANGE',
  enum: 'ENUM',
} as const;

export type FilterType = (typeof propertyType)[keyof typeof propertyType];

/** One filter of a list, as the store and the cache hold it. */
export interface FilterProperty {
  /** The server's name of the property. */
  key: string;
  /** The label. */
  name: string;
  type: FilterType;
  /**
   * What the user chose. BOOL: true, false or null. DATE: one date, a pair or null. NUMBER_RANGE: a pair.
   * LIST and ENUM: the chosen options. A bound that is not set is null or "".
   */
  value: any;
  /** What a LIST or ENUM filter offers; null is its "None". */
  values: any[];
  /** Stands beside the two fields of a range. */
  unit?: string | null;
  /** A range is sent to the server multiplied by this, megabytes as bytes for example. */
  transform?: number | null;
  /** Has its own button above the list. */
  isStick?: boolean;
  /** Goes with the request for the options. */
  queryParams?: Record<string, unknown>;
}

const isGiven = (bound: unknown) => bound !== null && bound !== undefined && bound !== '';

function defaultValue(type: FilterType) {
  if (type === 'LIST' || type === 'ENUM') return [];
  if (type === 'NUMBER_RANGE') return [null, null];
  return type === 'BOOL' || type === 'DATE' ? null : undefined;
}

export const FilterProperty = {
  propertyType,
  defaultValue,

  state: (
    key: string,
    name: string,
    type: FilterType,
    unit?: string | null,
    transform?: number | null,
    isStick?: boolean,
  ): FilterProperty => ({ key, name, type, value: defaultValue(type), values: [], unit, transform, isStick }),

  /** For a LIST or ENUM filter, `value` tells whether `item` is chosen; for the others it is the value. */
  setValue(filter: FilterProperty, value: any, item?: any): FilterProperty {
    const chosen: any[] = filter.value ?? [];
    switch (filter.type) {
      case 'BOOL':
      case 'DATE':
      case 'NUMBER_RANGE':
        return { ...filter, value };
      case 'LIST':
      case 'ENUM':
        return {
          ...filter,
          value: value === true ? [...chosen, item] : chosen.filter((one) => one !== item),
        };
      default:
        return filter;
    }
  },

  clear: (filter: FilterProperty): FilterProperty => ({ ...filter, value: defaultValue(filter.type) }),

  isSet({ type, value }: FilterProperty): boolean {
    switch (type) {
      case 'BOOL':
        return isGiven(value);
      case 'DATE':
      case 'NUMBER_RANGE':
        return [value].flat().some(isGiven);
      case 'LIST':
      case 'ENUM':
        return value?.length > 0;
      default:
        return false;
    }
  },

  // The server's names of what each list can be filtered by.
  TenantsKeys: {
    ...names(
      'name',
      'isActive',
      'leaseStatus',
      'isAcceptTermsOfService',
      'buildings',
      'units',
      'mobileNumber',
      'homeNumber',
    ),
    parking: 'parkings',
    storage: 'storages',
    delinquent: 'isDelinquent',
  },
  LeasesKeys: names(
    'name',
    'status',
    'subStatus',
    'tenants',
    'buildings',
    'units',
    'parkings',
    'storages',
    'start',
    'end',
  ),
  VacantUnitKeys: names(
    'name',
    'status',
    'priority',
    'buildingName',
    'monthlyPrice',
    'estimateMonthlyPrice',
    'numberOfBedrooms',
    'numberOfBathrooms',
    'area',
    'unitType',
  ),
  EmployeesKeys: names('name', 'isActive', 'buildings', 'jobTitle', 'mobileNumber'),
  LeadsKeys: names(
    'name',
    'status',
    'dateSubmitted',
    'buildingName',
    'unitName',
    'email',
    'phone',
    'listingSourceGroup',
  ),
  BalanceListKeys: {
    ...names(
      'balanceStatus',
      'balanceToday',
      'start',
      'end',
      'moveInDate',
      'moveOutDate',
      'buildings',
      'units',
      'parkings',
      'storages',
      'tenants',
      'receivedMonthToDate',
    ),
    name: 'leaseAgreementName',
    leaseStatus: 'leaseAgreementStatus',
    leaseSubStatus: 'leaseAgreementSubStatus',
  },
  TransactionListKeys: names(
    'buildings',
    'units',
    'parkings',
    'storages',
    'effectiveOn',
    'debit',
    'credit',
    'tenantName',
    'paymentMethod',
    'transactionStatus',
    'transactionId',
    'leaseAgreementName',
    'transactionType',
  ),
  TicketKeys: {
    ...names(
      'generatedId',
      'activity',
      'status',
      'subStatus',
      'category',
      'relatedProjects',
      'priority',
      'createdOn',
      'createdBy',
      'respondBy',
      'assignee',
      'isInactive',
    ),
    buildings: 'locationBuilding',
    units: 'locationUnit',
    tenants: 'tenant',
    owner: 'buildingOwnerName',
  },
  LandlordsKeys: names('primaryContact', 'numberOfBuildings', 'address', 'id', 'name', 'landlordType'),
  ManagerDocumentsKeys: names(
    'fileName',
    'uploadedUserName',
    'visibleToTenants',
    'addedDate',
    'documentType',
    'fileSize',
    'fileExtension',
  ),
  InsurancePolicyKeys: names(
    'buildingName',
    'endDate',
    'isEndingSoon',
    'isVerified',
    'policyHolderName',
    'policyNumber',
    'policyType',
    'startDate',
    'status',
    'subStatus',
    'unitName',
    'cancelledDate',
  ),
  InsuranceUnitKeys: names(
    'buildingName',
    'unitName',
    'hasVerifiedActiveRental',
    'activeRentalPoliciesCount',
    'rentalInsuranceStatus',
  ),
  ProjectKeys: names(
    'building',
    'projectName',
    'timeTrackingProjectType',
    'timeTrackingProjectHourlyRateMode',
    'numberOfTickets',
    'numberOfBuildings',
    'projectManagers',
    'numberOfEmployees',
    'totalWorkedTimeInHours',
    'totalBillableWorkedTimeInHours',
    'totalUnBilledWorkedTimeInHours',
    'unBilledPropertyManagementExpenseAmount',
    'billedInvoiceAmountOwing',
  ),
  TeamTimeSummaryKeys: {
    ...names('building', 'workedTimeInHours', 'billableWorkedTimeInHours', 'nonBillableWorkedTimeInHours'),
    project: 'projectName',
    employee: 'employeeName',
    projects: 'numberOfProjects',
  },
  TimesheetDatesViewKeys: { approvalStatus: 'approvalStatus', employee: 'employeeName' },
  TimesheetEmployeeViewKeys: { approvalStatus: 'approvalStatus', employee: 'employeeName' },
  TimeRawEntryKeys: {
    taskName: 'taskName',
    building: 'buildingName',
    project: 'projectName',
    employee: 'employeeName',
    billNumber: 'invoiceBillNumber',
  },
  BillExpenses: names(
    'billStatus',
    'billSubStatus',
    'billingDate',
    'dueDate',
    'expenseType',
    'billableType',
    'totalAmount',
    'expenseCategoryName',
    'issueGeneratedId',
    'buildingName',
    'creatorName',
    'tags',
    'payeeName',
    'timeTrackingProjectName',
  ),
  ProjectWorkedHours: names('taskName', 'employeeName', 'billableType', 'billedStatus'),
  ProjectExpense: names(
    'billNumber',
    'billableType',
    'buildingName',
    'issueGeneratedId',
    'billingDate',
    'dueDate',
    'amountOwing',
    'creatorName',
    'tags',
    'billStatus',
    'payorName',
    'payeeName',
    'unitName',
  ),
  ProjectPMInvoice: names(
    'billNumber',
    'buildingName',
    'billingDate',
    'dueDate',
    'totalAmount',
    'creatorName',
    'tags',
    'billStatus',
    'unitName',
  ),
  RatingKeys: {
    ...names('generatedId', 'rateScoreDisplay', 'rateOccupantName', 'rateDate', 'rateComments', 'category'),
    buildings: 'locationBuilding',
    units: 'locationUnit',
  },
  AmenityReservationKeys: names(
    'status',
    'reservationNumber',
    'subStatus',
    'reservationType',
    'location',
    'amenityName',
    'locationSpace',
    'bookerName',
    'bookerType',
    'attendersTotalNumber',
    'startTime',
    'stopTime',
    'durationInMinutes',
    'createdTime',
    'createdBy',
    'tags',
  ),
  InquiryKeys: names(
    'inquiryStatus',
    'inquirySubStatus',
    'firstName',
    'lastName',
    'buildingName',
    'unitName',
    'dateCreated',
    'channel',
    'primaryEmail',
    'phoneNumbers',
    'tags',
    'createdBy',
  ),
};
