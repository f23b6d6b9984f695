import { mapValues } from 'es-toolkit';

export const method = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const;
export type Method = keyof typeof method;

type Value = string | number | boolean;

const temporaryFile = (isImage: boolean) =>
  isImage ? '/Resources/Image/Temporary' : '/Resources/Document/Temporary';

/**
 * A name between <> is a parameter of the path, in the order of the names. `endpoints` encodes it. Lists take their
 * paths from their record (`ListModel`), whatever rows they have here.
 */
const paths = {
  auth: {
    login: '/Auth/Login',
    logout: '/Auth/Logout',
    refreshToken: '/Auth/RefreshToken',
    loginMulti: '/Auth/LoginMultiUser',
    loginAs: '/Auth/LoginAs',
    registerNotification: '/PushNotification/action/register',
    testPushNotification: '/PushNotification/action/test',
    unregisterNotification: '/PushNotification/action/unregister',
    loginMultiUserWithGoogle: '/Auth/loginMultiUserWithGoogle',
    loginMultiUserWithFacebook: '/Auth/loginMultiUserWithFacebook',
    loginMultiUserWithApple: '/Auth/LoginMultiUserWithApple',
    preLogin: '/Auth/PreLogin',
    LoginMultiUser2FA: '/Auth/LoginMultiUser2FA',
  },
  tos: {
    termOfService: '/ApplicationSettings/CustomPages/CurrentUser/TermOfService',
    privacyPolicy: '/ApplicationSettings/CustomPages/CurrentUser/PrivacyPolicy',
    refundPolicy: '/ApplicationSettings/CustomPages/CurrentUser/RefundPolicy',
    acceptTermsOfServiceWithConsent: '/Users/Current/AcceptTermsOfServiceWithConsent',
    addCustomConsent: '/users/current/addCustomConsent',
    currentUserGenericTos: '/ApplicationSettings/CustomPages/CurrentUser/:key',
    intercomUsage: (language: string) =>
      `/ApplicationSettings/CustomPages/ConsentDocument/IntercomUsage/Tenant/${language === 'en' ? 'English' : 'French'}`,
  },
  user: {
    current: '/Users/Current',
    currentTenant: '/Users/Current/Tenant',
    menu: '/Menus',
  },
  tenants: {
    list: '/Tenants',
    listWithFilter: '/Tenants/AdvancedFilters',
    queryOptions: '/Tenants/QueryOptions',
    fetchTenant: '/Tenants/<id>',
    editComments: '/Tenants/<id>/Comments',
    document: '/Tenants/<id>/documents',
    create: '/Tenants',
    checkEmailExistence: '/Tenants/action/CheckEmailExistence',
  },
  leases: {
    listWithFilter: '/Leases/AdvancedFilters',
    queryOptions: '/Leases/QueryOptions',
    fetchLease: '/Leases/<id>',
    fetchLeaseReceipt: '/Leases/<id>/LedgerEntries/<entryId>/OnlinePayment/RetrieveReceipt',
    resendEmail: '/Leases/<id>/LedgerEntries/<entryId>/OnlinePayment/action/EmailReceipt',
    editComments: '/Leases/<id>/Comments',
    document: '/Leases/<id>/documents',
    fetchRentRollCreateOptions: '/RentRoll/CreateOptions/Buildings',
    exportRentRoll: '/RentRoll',
    queryOptionsBuildings: '/leases/createoptions/buildings',
    fetchCreateOptionsTenant:
      '/leases/createoptions/tenants?tenantName=&showAll=true&includeHopemTenant=true&maxNumberPerGroup=',
    create: '/leases',
    markAsFinal: '/leases/<id>/MarkAsFinal',
    RentRecurringPayments:
      '/Payments/RentRecurringPayments/action/GetRentRecurringPaymentConfigsByLeaseAgreementId/LeaseAgreementId/<id>',
    recurringPaymentInvitation:
      '/Payments/RentRecurringPayments/action/ManualSendRecurringPaymentInvitationByLeaseAgreementId/LeaseAgreementId/<id>',
  },
  documents: {
    list: '/documents',
    advancedList: '/documents/AdvancedFilters',
    managerSummary: '/documents/action/GetDashboard',
    queryOptions: '/documents/QueryOptions',
    queryDocumentCategory: '/documents/CreateOptions',
    saveDocument: '/Documents/action/SaveDocuments',
    fetchLeadsOptions: '/leads',
    fetchLeadsContactOptions: '/LeadContacts',
    fetchCorporaterOptions: '/Stakeholders/Companies',
    fetchIndividualOwnerOptions: '/Stakeholders/Owners',
    fetchCodonOwnerOptions: '/Stakeholders/Associations',
    fetchTenantOptions: '/leases/createoptions/tenants?showAll=true',
    fetchEmployeeOptions: '/employees',
    fetchVendorOptions: '/Vendors?idBriefInfo=true',
    fetchLeaseOptions: '/leases',
    fetchUnitsByBuilding:
      '/Leases/CreateOptions/Buildings/<id>/Units?buildingId=<id>&includeOccupiedUnits=true',
    fetchParkingByBuilding:
      '/Leases/CreateOptions/Buildings/<id>/Parkings?buildingId=<id>&includeOccupiedUnits=true',
    fetchStorageByBuilding:
      '/Leases/CreateOptions/Buildings/<id>/Storage?buildingId=<id>&includeOccupiedUnits=true',
    tagsCreateOptions: '/Documents/CreateOptions/Tags',
    uploadDocument: '/Resources/Document/Temporary',
  },
  ledgerEntries: {
    createOptions: '/leases/<id>/LedgerEntries/Credit/CreateOptions',
    manualPayment: '/Leases/<id>/LedgerEntries/Credit/ManualPayment',
    createOptionsDebit: '/leases/<id>/LedgerEntries/Debit/CreateOptions',
    getDepositListByLeaseId: '/Leases/<id>/LedgerEntries/Deposits?page=1&pageSize=1000&sortOrder=descend',
  },
  buildings: {
    list: '/Buildings',
    listWithFilter: '/Buildings/AdvancedFilters',
    queryOptions: '/Buildings/QueryOptions',
    fetchBuilding: '/Buildings/<id>',
    fetchBuildingListingContacts: '/Buildings/<id>/ListingContacts',
    fetchBuildingEmergencyContacts: '/Buildings/<id>/EmergencyContacts',
    editComments: '/Buildings/<id>/Comments',
    document: '/Buildings/<id>/Documents',
  },
  units: {
    listWithFilter: '/Units/Units/AdvancedFilters',
    queryOptions: '/Units/Units/QueryOptions',
    fetchUnit: '/Units/<id>',
    updateUnit: '/Units/Units/<id>',
    editComments: '/Units/<id>/Comments',
    document: '/Units/<id>/Documents',
    images: '/Units/<id>/images',
    image: '/Units/<id>/images/<imageId>',
    bulkUploadReorder: '/Units/<id>/Images/BulkUploadReorder',
  },
  listingUnits: {
    listWithFilter: '/Listing/Units/AdvancedFilters',
    queryOptions: '/Listing/Units/QueryOptions',
  },
  parkings: {
    listWithFilter: '/Units/Parkings/AdvancedFilters',
    queryOptions: '/Units/Parkings/QueryOptions',
    updateParking: '/Units/Parkings/<id>',
  },
  storages: {
    listWithFilter: '/Units/Storage/AdvancedFilters',
    queryOptions: '/Units/Storage/QueryOptions',
    updateStorage: '/Units/Storage/<id>',
  },
  employees: {
    list: '/Employees',
    listWithFilter: '/Employees/AdvancedFilters',
    queryOptions: '/Employees/QueryOptions',
    fetchEmployee: '/Employees/<id>',
    document: '/Employees/<id>/documents',
  },
  leads: {
    listWithFilter: '/Leads/AdvancedFilters',
    queryOptions: '/Leads/QueryOptions',
    fetchLead: '/Leads/<id>',
    document: '/Leads/<id>/documents',
    create: '/leads',
    createOptionBuilding: '/leads/createoptions/buildings',
    createOptionUnits: '/buildings/<id>/units',
  },
  balanceList: {
    listWithFilter: '/Accounting/Balances/AdvancedFilters',
    queryOptions: '/Accounting/Balances/QueryOptions',
    fetchStatistics: '/Accounting/Balances/Action/GetDashboard',
  },
  transactionList: {
    listWithFilter: '/Accounting/Transactions/AdvancedFilters',
    queryOptions: '/Accounting/Transactions/QueryOptions',
    fetchStatistics: '/Accounting/Transactions/Statistics',
  },
  tickets: {
    listWithFilter: '/Issues',
    fetchTicket: '/Issues/<id>/WithAttachments',
    updateTicketGeneral: '/Issues/<id>/General',
    printTicket: '/Issues/<id>/action/Export',
    printMemoTicket: '/Issues/<id>/action/PrintMemo',
    sendMessage: '/Issues/<id>/Messages',
    uploadImage: '/Issues/<id>/Images',
    uploadDocument: '/Issues/<id>/Documents',
    deleteIssueImage: '/Issues/<id>/Images/<imageId>',
    deleteIssueDocument: '/Issues/<id>/Documents/<documentId>',
    updateRecipients: '/Issues/<id>/Recipients',
    updateAssignees: '/Issues/<id>/Assignees',
    fetchPossibleRecipients: '/Issues/<id>/PossibleRecipients',
    fetchPossibleAssignees: '/Issues/<id>/PossibleAssignees',
    fetchPossibleRecipientsForCreate: '/Issues/CreateOptions/Recipients',
    fetchPossibleAssigneesForCreate: '/Issues/CreateOptions/Assignees',
    updateMeNotifications: '/Issues/<id>/UpdateMeNotificationOptions',
    fetchGeneralCreateOptions: '/Issues/CreateOptions/General',
    fetchBuildingCreateOptions: '/Issues/CreateOptions/Buildings',
    fetchUnitCreateOptions: '/Issues/CreateOptions/Buildings/<id>/Units',
    fetchFloorCreateOptions: '/Issues/CreateOptions/Buildings/<id>/Floors',
    uploadFile: temporaryFile,
    createTicket: '/Issues',
    setUnitEntryPermission: '/Issues/<id>/UnitEntry',
    uploadImages: '/Resources/image/temporary',
    fromTemporary: '/Issues/<id>/Images/BulkUpload/FromTemporary',
    messageBulkCreate: '/Issues/<id>/Messages/action/BulkCreate',
    hideMessageForTenant: '/Issues/<id>/Messages/<messageId>/HideMessageForTenant',
  },
  openTickets: {
    listWithFilter: '/Issues/Current/AdvancedFilters',
    queryOptions: '/Issues/Current/QueryOptions',
    fetchSummary: '/Issues/Current/Overview',
    fetchGeneralCreateOptions: '/Issues/CreateOptions/General',
    fetchBuildingCreateOptions: '/Issues/CreateOptions/Buildings',
    fetchUnitCreateOptions: '/Issues/CreateOptions/Buildings/<id>/Units',
    fetchFloorCreateOptions: '/Issues/CreateOptions/Buildings/<id>/Floors',
    uploadFile: temporaryFile,
    createTicket: '/Issues',
    ticketMessageTemplate: '/MessageTemplates',
    fetchSuitespotWorkOrderCreateOption: '/Issues/CreateOptions/SuitespotWorkOrder/<id>',
    createSuitespotWorkOrder: '/Issues/action/CreateSuitespotWorkOrder/<id>',
    directReply: '/Issues/<id>/action/DirectReply',
  },
  pastTickets: {
    listWithFilter: '/Issues/Past/AdvancedFilters',
    queryOptions: '/Issues/Past/QueryOptions',
  },
  landlords: {
    list: '/Landlords',
    listWithFilter: '/Landlords/AdvancedFilters',
    queryOptions: '/Landlords/QueryOptions',
    fetchLandlord: '/Landlords/<id>',
  },
  vendors: {
    editComments: '/Vendors/<id>',
    fetchCreateOptions: '/Vendors/CreateOptions',
    create: '/Vendors',
    addBuildings: '/Vendors/<id>/Action/AddAffilatedBuildings',
    document: '/Vendors/<id>/documents',
  },
  geolocation: {
    queryGeolocationUserSetting: '/Geolocation/UserSetting',
    sendGeolocation: '/Geolocation',
    employeePositions: '/Geolocation/EmployeeGeoLocations/AdvancedFilters',
  },
  bills: {
    createBill: '/Bills',
    exportBill: '/Bills/Action/Export/Bills/<id>',
    approveBill: '/Bills/Action/Approve/Bills/<id>',
    denyBill: '/Bills/Action/Deny/Bills/<id>',
    uploadReceipt: '/Resources/BillReceipt/Temporary',
    createOptions: '/Bills/CreateOptions',
    createOptionsBuildings: '/Bills/CreateOptions/Buildings?payorType=<payorType>',
    fetchUnitsByBuildingPayeePayor:
      '/Bills/CreateOptions/Buildings/<id>?payorType=<payorType>&payeeType=<payeeType>',
    expensesBillsCreateOptsPayeePM:
      '/Bills/CreateOptions/Payee/PropertyManagement?payorType=<payorType>&payeeType=<payeeType>',
    expensesBillsCreateOptsPayeeVendors:
      '/Bills/CreateOptions/Payee/Vendors/<id>?payorType=<payorType>&payeeType=<payeeType>',
    expensesBillsCreateOptsPayeeAssociation:
      '/Bills/CreateOptions/Payee/Association/<id>?payorType=<payorType>&payeeType=<payeeType>',
    singlePaymentRequest: '/Bills/<id>/SinglePaymentRequest',
    payments: '/Bills/<id>/Payments',
    calcelRecurringBill: '/Bills/Action/Cancel/RecurringBills/<id>',
    updateBill: '/Bills/<id>',
    revokeApprovedBill: '/Bills/Action/RevokeApprove/Bills/<id>',
    revokeDenyBill: '/Bills/Action/RevokeDeny/Bills/<id>',
  },
  billPayments: {
    cancelPayment: '/Bills/Action/Cancel/Payments/<id>',
  },
  ratings: {
    createRating: '/Ratings/Rating',
    updateRating: '/Ratings/Tenant/<id>',
  },
  tenantPortal: {
    getTenantDashboard: '/Home/action/GetTenantDashboard',
    getAssurantCompanyDescription: '/ApplicationSettings/CustomPages/Insurance/AssurantCompanyDescription',
    getAssurantCoverageInformation: '/ApplicationSettings/CustomPages/Insurance/AssurantCoverageInformation',
    getAassurantCoverageInformation:
      '/ApplicationSettings/CustomPages/Insurance/AassurantCoverageInformation',
    getAssurantPersonalPropertyDescription:
      '/ApplicationSettings/CustomPages/Insurance/AssurantPersonalPropertyDescription',
    getAssurantDeductibleDescription:
      '/ApplicationSettings/CustomPages/Insurance/AssurantDeductibleDescription',
    getAssurantInterestedPartyDescription:
      '/ApplicationSettings/CustomPages/Insurance/AssurantInterestedPartyDescription',
    getAssurantLiabilityCoverageDescription:
      '/ApplicationSettings/CustomPages/Insurance/AssurantLiabilityCoverageDescription',
    getAssurantNumber: '/ApplicationSettings/CustomPages/Insurance/AssurantPhoneNumber',
  },
  insurance: {
    notInterested: '/Insurance/action/NotInterested',
    editPolicyNote: '/Insurance/<id>',
    getPolicyReceipt: '/Insurance/action/RetrievePaymentReceipt/insurancePaymentId/<id>',
    getQuoteCreateOptions: '/Insurance/GetQuoteCreateOptions/<id>',
    getQuote: '/Insurance/action/StartNewQuote',
    getUnitQuoteBaseInfo: '/Insurance/UnitQuoteBaseInfo/<id>',
    linkPolicy: '/Insurance/action/LinkPolicy',
    getPolicyDetailByGuid: '/Insurance/Policies/<id>',
    getPolicyDocumentLink: '/Insurance/<id>/DocumentLink',
    cancelPolicy: '/Insurance/Action/CancelManualPolicy/<id>',
    getTenantInsurance: '/Insurance/Units/TenantView?pageSize=1000&page=1',
    getManualPolicyCreateOptions: '/Insurance/GetManualPolicyCreateOptions/<id>',
    manualCreatePolicy: '/Insurance',
    tenantCreatePolicy: '/Insurance/action/TenantUpload',
    getCreateOptionsTenant: '/Insurance/CreateOptions/tenants',
    getCreateOptionsUnit: '/Insurance/CreateOptions/units',
    updatePolicyDetail: '/Insurance/<id>',
    deleteDocument: '/Insurance/<id>/action/DeleteDocument/<documentId>',
    uploadDocument: '/Insurance/<id>/action/UploadDocument',
    insuranceCarriers: '/Insurance/QueryOptions/InsuranceCarriers',
  },
  owners: {
    statementReportOptions: '/Stakeholders/StatementReportOptions',
    fetchOwnerBuildings: '/Stakeholders/<id>/StatementReportOptions',
    generateStatementReport: '/Stakeholders/<id>/Action/Export/StatementReport',
    fetchIndividualOwners: '/Stakeholders/<id>/Owner',
    fetchCorporateOwners: '/Stakeholders/<id>/Company',
    fetchCondoAssociations: '/Stakeholders/<id>/Association',
    individualOwnerDocument: '/Stakeholders/<id>/Owner/Documents',
    corporateOwner: '/Stakeholders/<id>/Company/Documents',
    condoAssociations: '/Stakeholders/<id>/Association/Documents',
    unBilledNonProjectExpense: '/Stakeholders/<id>/UnBilledNonProjectExpense?page=1&pageSize=<pageSize>',
    unBilledProjectExpense: '/Stakeholders/<id>/UnBilledProjectExpense?page=1&pageSize=<pageSize>',
    bills: '/Stakeholders/<id>/Bills?page=1&pageSize=<pageSize>',
    getDashboard: '/Stakeholders/<id>/Bills/action/GetDashboard',
  },
  dashboard: {
    fetchPermissions: '/Dashboard/Permissions',
  },
  timeTracking: {
    createTask: '/TimeTracking/Tasks',
    updateTask: '/TimeTracking/Tasks/<id>',
    projectSummary: '/TimeTracking/Projects/<id>/Summary',
    projectDashboard: '/TimeTracking/Projects/<id>/action/GetDashboard',
    projectCreateOption: '/TimeTracking/Projects/CreateOptions',
    projectSettings: '/TimeTracking/Projects/<id>/Settings',
    updateProjectSetting: '/TimeTracking/Projects/<id>',
    timeEntryCreateOptionEmployee: '/TimeTracking/TimeEntries/CreateOptions/Employees',
    timeEntryCreateOptionProjectsByEmployee:
      '/TimeTracking/TimeEntries/CreateOptions/Employees/<id>/Projects',
    timeEntryCreateOptionTasksByProject:
      '/TimeTracking/TimeEntries/CreateOptions/Employees/<id>/Projects/<projectId>/Tasks',
    timeEntryCreateOptionBuildingsByEmployee:
      '/TimeTracking/TimeEntries/CreateOptions/Employees/<id>/Buildings',
    timeEntryCreateOptionBuildingsByProject:
      '/TimeTracking/TimeEntries/CreateOptions/Projects/<id>/Buildings',
    timeEntryCreateOptionsUnitsByBuilding: '/TimeTracking/TimeEntries/CreateOptions/Buildings/<id>/Units',
    timeEntries: '/TimeTracking/TimeEntries',
    timeEntriesStartTimer: '/TimeTracking/TimeEntries/Timer/action/Start',
    timeEntriesStopTimer: '/TimeTracking/TimeEntries/Timer/action/Stop',
    checkIsManagerInAtLeastOneProject:
      '/TimeTracking/TimeSheets/CurrentUser/action/CheckIsManagerInAtLeastOneProject',
    getEmployeeTimeDetailDayView: '/TimeTracking/TimeSheets/Employee/<id>/action/GetDetailDayView',
    getEmployeeTimeDetailWeekView: '/TimeTracking/TimeSheets/Employee/<id>/action/GetDetailWeekView',
    timeEntryDetail: '/TimeTracking/TimeEntries/<id>',
    timeEntriesDashboard: '/TimeTracking/TimeEntries/Dashboard',
    submitWeekData: '/TimeTracking/TimeSheets/Employee/<id>/action/SubmitWeek',
    unsubmitWeekData: '/TimeTracking/TimeSheets/Employee/<id>/action/UnsubmitWeek',
    approveWeekTimeEntries: '/TimeTracking/TimeSheets/Employee/<id>/action/ApproveTimeEntries',
    unapproveWeekTimeEntries: '/TimeTracking/TimeSheets/Employee/<id>/action/UnapproveTimeEntries',
    getWeekStartOfday: '/TimeTracking/TimeSheets/CurrentUser/action/GetStartDayOfWeek',
    getOngoingTimer: '/TimeTracking/TimeEntries/Timer/CurrentUser/action/GetOngoingTimer',
    exportEmployeeViewCsv: '/TimeTracking/TimeSheets/Team/action/ExportEmployeeViewCsv',
    exportEmployeeViewExcel: '/TimeTracking/TimeSheets/Team/action/ExportEmployeeViewExcel',
    exportDatesViewCsv: '/TimeTracking/TimeSheets/Team/action/ExportDatesViewCsv',
    exportDatesViewExcel: '/TimeTracking/TimeSheets/Team/action/ExportDatesViewExcel',
    exportTeamTimeSheetsPDF: '/TimeTracking/TimeSheets/Reports/action/ExportTeamTimeSheets',
    exportEmployeeTimeSheetPDF: '/TimeTracking/TimeSheets/Reports/action/ExportEmployeeTimeSheet',
    exportWeekDetailCsv: '/TimeTracking/TimeSheets/Employee/<id>/action/ExportWeekDetailCsv',
    exportWeekDetailExcel: '/TimeTracking/TimeSheets/Employee/<id>/action/ExportWeekDetailExcel',
    timeEntryGeneral: '/TimeTracking/TimeEntries/CreateOptions/General',
  },
  activeAccount: {
    checkPhoneNumber:
      '/activation/checkphonenumber?PhoneNumber=<phoneNumber>&verificationToken=<verificationToken>',
    loginRequest: '/activation/loginRequest',
    sendCode: '/activation/sendcode',
    confirmCode: '/activation/confirmCode',
    sendActivation: '/activation/SendActivation',
  },
  amenityManagement: {
    amenityReservationCreateOptions: '/AmenityReservations/CreateOptions',
    amenityReservationCreateOptionGetAmenity: '/AmenityReservations/CreateOptions/Amenity/<id>',
    amenityReservationCreateOptionTenant: '/AmenityReservations/CreateOptions/Tenants/<id>',
    amenityReservationCreateOptionGetAmenityDailyInfo:
      '/AmenityReservations/CreateOptions/Amenity/<id>/Daily',
    amenityReservationCreate: '/AmenityReservations',
    cancelReservation: '/AmenityReservations/action/Cancel/<id>',
    amenityReservationClosureCreateOptions: '/AmenityReservations/ScheduledClosures/CreateOptions',
    amenityReservationClosureCreateOptionGetAmenity:
      '/AmenityReservations/ScheduledClosures/CreateOptions/Amenity/<id>',
    amenityReservationClosureCreateOptionGetAmenityDailyInfo:
      '/AmenityReservations/ScheduledClosures/CreateOptions/Amenity/<id>/Daily',
    amenityReservationClosureCreate: '/AmenityReservations/ScheduledClosures',
    amenityReservationDetail: '/AmenityReservations/<id>',
    amenityReservationClosureDetail: '/AmenityReservations/ScheduledClosures/<id>',
    amenityReservationClosureCancel: '/AmenityReservations/ScheduledClosures/action/Cancel/<id>',
  },
  inquiry: {
    create: '/Inquiries',
    update: '/Inquiries/<id>',
    fetchLeadContacts: '/Inquiries/CreateOptions/LeadContacts',
    fetchConversationByLead: '/Inquiries/CreateOptions/<id>/RecentConversations',
    fetchBuildings: '/Inquiries/CreateOptions/Buildings',
    fetchUnitsByBuilding: '/Inquiries/CreateOptions/Units?buildingId=<id>',
    createMessage: '/Inquiries/<id>/action/CreateMessage',
    deleteDocument: '/Inquiries/<id>/documents/<documentId>',
    deleteImage: '/Inquiries/<id>/images/<imageId>',
    applicationCreateOptions: '/RentalApplications/CreateOptions',
  },
  leadContact: {
    create: '/LeadContacts',
    checkEmailExistence: '/LeadContacts/action/CheckEmailExistence',
    createOptionBuilding: '/leads/createoptions/buildings',
    createOptionUnits: '/buildings/<id>/units',
    fetchAssignedTeamMemberOptions: '/LeadContacts/<id>/AssignedTeamMemberOptions',
    fetchDetailSummary: '/LeadContacts/<id>/Summary',
    fetchInformation: '/LeadContacts/<id>/Information',
    fetchTimeline: '/LeadContacts/<id>/Timeline',
    fetchLeaseProposal:
      '/LeadContacts/<id>/Summary/LeaseProposals?page=1&pageSize=1000&isShowCancelledItem=false',
    fetchInquiry: '/LeadContacts/<id>/Summary/Inquiries?page=1&pageSize=100000&&isShowCancelledItem=false',
    fetchShowings:
      '/LeadContacts/<id>/Summary/Showings?page=1&pageSize=10&sortField=&sortOrder=descend&isShowCancelledItem=false',
    fetchCities: '/LeadContacts/CreateOptions/Cities?leadContactId=<id>',
    addPhoneNumber: '/LeadContacts/<id>/action/AddPhoneNumber',
    updatePhoneNumber: '/LeadContacts/<id>/action/UpdatePhoneNumber/<phoneId>',
    deletePhoneNumber: '/LeadContacts/<id>/action/DeletePhoneNumber/<phoneId>',
    updateEmail: '/LeadContacts/<id>/action/UpdateEmail/<emailId>',
    addEmail: '/LeadContacts/<id>/action/AddEmail',
    deleteEmail: '/LeadContacts/<id>/action/DeleteEmail/<emailId>',
    markEmailPrimary: '/LeadContacts/<id>/action/MarkEmailPrimary/<emailId>',
    MoveEmailToNewLeadContact: '/LeadContacts/<id>/action/MoveEmailToNewLeadContact',
    document: '/LeadContacts/<id>/Documents',
    fetchListingChannels: '/Listing/CreateOptions/ListingChannels',
    fetchListingChannelMediums: '/Listing/CreateOptions/ListingChannelMediums',
    rentalApplications: '/LeadContacts/<id>/Summary/RentalApplications',
    getPossibleMatchTenants: (id: Value, showAll = true) =>
      `/LeadContacts/${encodeURIComponent(id)}/action/GetPossibleMatchTenants?showAll=${showAll}`,
    linkToTenant: '/LeadContacts/<id>/action/LinkToTenant',
    unlinkToTenant: '/LeadContacts/<id>/action/UnlinkToTenant',
    leadContactDetail: '/LeadContacts/<id>',
  },
  showing: {
    create: '/showings',
    update: '/showings/<id>',
  },
  application: {
    startApplication: '/RentalApplications',
  },
  moving: {
    createOption: '/DudaVode/CreateOptions/<id>',
  },
  files: {
    uploadTmpFile: '/Resources/document/temporary',
    uploadTmpImage: '/Resources/image/temporary',
  },
  securityDeposit: {
    balanceStatistics: '/accounting/deposits/statistics',
  },
  receivePayments: {
    LedgerEntriesDebitCreateOptions: '/Leases/<id>/LedgerEntries/Debit/CreateOptions',
    createDepositCharge: '/Leases/<id>/LedgerEntries/Debit?isDeposit=true',
  },
  quorvaneTours: {
    getBuildingDropdownList:
      '/Listing/QuorvanePlatform/Buildings/GetQuorvaneBuildingsDropdownList?includeLinked=true',
  },
  queuedExports: {
    ScheduledTasks: '/ScheduledTasks',
    downloadUrl: '/ScheduledTasks/<id>/attachments/<attachmentId>',
  },
  textCallTracking: {
    update: '/TextCallTrackingLogs/<id>',
    getPossibleMatchLeadContacts:
      '/TextCallTrackingLogs/<id>/action/GetPossibleMatchLeadContacts?showAll=true&containValue=&truncateSize=1000',
    linkToLeadContact: '/TextCallTrackingLogs/<id>/action/LinkToLeadContact',
    unlinkFromLeadContact: '/TextCallTrackingLogs/<id>/action/UnlinkFromLeadContact',
  },
} as const;

/** One value for each name between <> in a path. A name that comes twice counts once. */
type Values<Path, Names extends string[] = []> = Path extends `${string}<${infer Name}>${infer Rest}`
  ? Values<Rest, Name extends Names[number] ? Names : [...Names, Name]>
  : { [Index in keyof Names]: Value };

type Endpoint<Path> = Path extends `${string}<${string}` ? (...values: Values<Path>) => string : Path;

type Endpoints = {
  [Group in keyof typeof paths]: {
    [Name in keyof (typeof paths)[Group]]: Endpoint<(typeof paths)[Group][Name]>;
  };
};

function endpoint(path: unknown) {
  if (typeof path !== 'string' || !path.includes('<')) return path;
  const names = [...new Set(path.match(/<\w+>/g))];
  return (...values: Value[]) =>
    path.replace(/<\w+>/g, (name) => encodeURIComponent(values[names.indexOf(name)]));
}

/**
 * Every path that the app calls by name, relative to the server's address: a text, or a function of its
 * parameters, which it encodes.
 */
export const endpoints = mapValues(paths, (group) => mapValues(group, endpoint)) as unknown as Endpoints;
