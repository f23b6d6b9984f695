/*
 * Assembles the French dictionary from one module per section and exports it as a single nested
 * object. A lookup goes section first, then key: french.document.documentStatus.Draft comes from
 * fr/document.ts and yields 'Brouillon'. The English dictionary is brought in with import type, so
 * it serves as the shape to match and is erased when compiled; this import loads no English text
 * at run time and provides no fallback. To add a section, add its English counterpart, import the
 * French module here and list it in the object.
 */
import type english from './en';
import activeAccount from './fr/activeAccount';
import addressInfo from './fr/addressInfo';
import amenities from './fr/amenities';
import application from './fr/application';
import balance from './fr/balance';
import billableTypes from './fr/billableTypes';
import billCreate from './fr/billCreate';
import billExpenses from './fr/billExpenses';
import billPayments from './fr/billPayments';
import bills from './fr/bills';
import buildingDetail from './fr/buildingDetail';
import buildingDetailForTenant from './fr/buildingDetailForTenant';
import buildingInfo from './fr/buildingInfo';
import buildings from './fr/buildings';
import callsAndTextsLogs from './fr/callsAndTextsLogs';
import card from './fr/card';
import common from './fr/common';
import condoAssociationDetails from './fr/condoAssociationDetails';
import corporateOwnerDetails from './fr/corporateOwnerDetails';
import customFilters from './fr/customFilters';
import disconnect from './fr/disconnect';
import document from './fr/document';
import documents from './fr/documents';
import dudaVode from './fr/dudaVode';
import editNote from './fr/editNote';
import employeeDetail from './fr/employeeDetail';
import employeeInsuranceList from './fr/employeeInsuranceList';
import employees from './fr/employees';
import enums from './fr/enums';
import errors from './fr/errors';
import expensesBillDetails from './fr/expensesBillDetails';
import expensesRecurringBills from './fr/expensesRecurringBills';
import filePicker from './fr/filePicker';
import filters from './fr/filters';
import filterValues from './fr/filterValues';
import frequency from './fr/frequency';
import imagePicker from './fr/imagePicker';
import individualOwnerDetails from './fr/individualOwnerDetails';
import inquiry from './fr/inquiry';
import inquiryCreate from './fr/inquiryCreate';
import inquiryDashboard from './fr/inquiryDashboard';
import inquiryDetail from './fr/inquiryDetail';
import insurance from './fr/insurance';
import insuranceLinkPolicy from './fr/insuranceLinkPolicy';
import insurancePolicy from './fr/insurancePolicy';
import insurancePolicyList from './fr/insurancePolicyList';
import insuranceQuote from './fr/insuranceQuote';
import insuranceUnits from './fr/insuranceUnits';
import landlords from './fr/landlords';
import languages from './fr/languages';
import leadContactTimeline from './fr/leadContactTimeline';
import leadDetail from './fr/leadDetail';
import leads from './fr/leads';
import leadsContact from './fr/leadsContact';
import leadsRequest from './fr/leadsRequest';
import leaseDetails from './fr/leaseDetails';
import leaseInsuranceList from './fr/leaseInsuranceList';
import leasePicker from './fr/leasePicker';
import leases from './fr/leases';
import login from './fr/login';
import managerDocuments from './fr/managerDocuments';
import mediaCard from './fr/mediaCard';
import messages from './fr/messages';
import modal from './fr/modal';
import newVersion from './fr/newVersion';
import offline from './fr/offline';
import openTickets from './fr/openTickets';
import owners from './fr/owners';
import parking from './fr/parking';
import parkings from './fr/parkings';
import pastTickets from './fr/pastTickets';
import policyReceipt from './fr/policyReceipt';
import profileSettings from './fr/profileSettings';
import queuedExports from './fr/queuedExports';
import receivePayment from './fr/receivePayment';
import recurringBills from './fr/recurringBills';
import reportTicket from './fr/reportTicket';
import richText from './fr/richText';
import SegmentedControlTab from './fr/SegmentedControlTab';
import scheduledTicket from './fr/scheduledTicket';
import search from './fr/search';
import searchFilterNames from './fr/searchFilterNames';
import secondFactorAuth from './fr/secondFactorAuth';
import securityDeposit from './fr/securityDeposit';
import select from './fr/select';
import selectValues from './fr/selectValues';
import showing from './fr/showing';
import sideMenu from './fr/sideMenu';
import storage from './fr/storage';
import storages from './fr/storages';
import tags from './fr/tags';
import teamMap from './fr/teamMap';
import teamTime from './fr/teamTime';
import tenantDashboard from './fr/tenantDashboard';
import tenantDetail from './fr/tenantDetail';
import tenantPerks from './fr/tenantPerks';
import tenants from './fr/tenants';
import ticketChat from './fr/ticketChat';
import ticketDetail from './fr/ticketDetail';
import ticketDetailRecipient from './fr/ticketDetailRecipient';
import ticketMessageDetail from './fr/ticketMessageDetail';
import ticketRating from './fr/ticketRating';
import tickets from './fr/tickets';
import time from './fr/time';
import timeEntryApproveActions from './fr/timeEntryApproveActions';
import timeEntryApproveResults from './fr/timeEntryApproveResults';
import timeEntryApproveStatus from './fr/timeEntryApproveStatus';
import timeSheetExport from './fr/timeSheetExport';
import tos from './fr/tos';
import transaction from './fr/transaction';
import unitDetail from './fr/unitDetail';
import units from './fr/units';
import user from './fr/user';
import userAuth from './fr/userAuth';
import vacantUnits from './fr/vacantUnits';
import vendors from './fr/vendors';

/**
 * The annotation makes the compiler compare French with English. A section missing here, or one
 * English lacks, is an error. Nested keys are checked less evenly: dropping Draft from
 * fr/document.ts is reported here, but an extra key inside that module is not, because excess
 * property checks apply to fresh object literals and not to imported values. The English modules
 * are not declared as const, so their texts have type string; wording left in English or a lost
 * placeholder such as {0} compiles unnoticed. Shorthand entries tie each import name to its
 * section key, so renaming an import renames the section.
 */
const french: typeof english = {
  common,
  SegmentedControlTab,
  enums,
  errors,
  card,
  offline,
  languages,
  newVersion,
  login,
  disconnect,
  userAuth,
  tenants,
  tenantDashboard,
  leases,
  buildings,
  buildingInfo,
  buildingDetail,
  buildingDetailForTenant,
  landlords,
  units,
  parking,
  storage,
  unitDetail,
  parkings,
  storages,
  tenantDetail,
  documents,
  sideMenu,
  search,
  searchFilterNames,
  modal,
  leaseDetails,
  receivePayment,
  select,
  filters,
  mediaCard,
  employees,
  employeeDetail,
  leads,
  vacantUnits,
  leadDetail,
  balance,
  transaction,
  securityDeposit,
  time,
  leasePicker,
  filePicker,
  filterValues,
  openTickets,
  pastTickets,
  ticketRating,
  tickets,
  scheduledTicket,
  messages,
  ticketChat,
  ticketDetail,
  ticketDetailRecipient,
  ticketMessageDetail,
  reportTicket,
  editNote,
  profileSettings,
  selectValues,
  managerDocuments,
  owners,
  individualOwnerDetails,
  corporateOwnerDetails,
  condoAssociationDetails,
  vendors,
  bills,
  expensesBillDetails,
  billCreate,
  recurringBills,
  billPayments,
  user,
  employeeInsuranceList,
  leaseInsuranceList,
  insurancePolicyList,
  insuranceUnits,
  insurance,
  insurancePolicy,
  policyReceipt,
  insuranceQuote,
  insuranceLinkPolicy,
  expensesRecurringBills,
  frequency,
  imagePicker,
  teamTime,
  billExpenses,
  timeEntryApproveActions,
  timeEntryApproveResults,
  timeEntryApproveStatus,
  timeSheetExport,
  billableTypes,
  tenantPerks,
  addressInfo,
  tags,
  activeAccount,
  amenities,
  inquiry,
  inquiryDetail,
  inquiryCreate,
  inquiryDashboard,
  leadContactTimeline,
  leadsRequest,
  leadsContact,
  showing,
  document,
  teamMap,
  application,
  dudaVode,
  tos,
  secondFactorAuth,
  customFilters,
  callsAndTextsLogs,
  queuedExports,
  richText,
};

/**
 * Importers see the English dictionary's type rather than one inferred from the French modules, so
 * code written against either language can take the other. The module is evaluated once and its
 * object shared, so text changed at run time would change for all importers; treat it as
 * read-only. The name document used above refers to the imported section, and within this module
 * it hides the browser global of the same name.
 */
export default french;
