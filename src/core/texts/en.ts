import activeAccount from './en/activeAccount';
import addressInfo from './en/addressInfo';
import amenities from './en/amenities';
import application from './en/application';
import balance from './en/balance';
import billableTypes from './en/billableTypes';
import billCreate from './en/billCreate';
import billExpenses from './en/billExpenses';
import billPayments from './en/billPayments';
import bills from './en/bills';
import buildingDetail from './en/buildingDetail';
import buildingDetailForTenant from './en/buildingDetailForTenant';
import buildingInfo from './en/buildingInfo';
import buildings from './en/buildings';
import callsAndTextsLogs from './en/callsAndTextsLogs';
import card from './en/card';
import common from './en/common';
import condoAssociationDetails from './en/condoAssociationDetails';
import corporateOwnerDetails from './en/corporateOwnerDetails';
import customFilters from './en/customFilters';
import disconnect from './en/disconnect';
import document from './en/document';
import documents from './en/documents';
import dudaVode from './en/dudaVode';
import editNote from './en/editNote';
import employeeDetail from './en/employeeDetail';
import employeeInsuranceList from './en/employeeInsuranceList';
import employees from './en/employees';
import enums from './en/enums';
import errors from './en/errors';
import expensesBillDetails from './en/expensesBillDetails';
import expensesRecurringBills from './en/expensesRecurringBills';
import filePicker from './en/filePicker';
import filters from './en/filters';
import filterValues from './en/filterValues';
import frequency from './en/frequency';
import imagePicker from './en/imagePicker';
import individualOwnerDetails from './en/individualOwnerDetails';
import inquiry from './en/inquiry';
import inquiryCreate from './en/inquiryCreate';
import inquiryDashboard from './en/inquiryDashboard';
import inquiryDetail from './en/inquiryDetail';
import insurance from './en/insurance';
import insuranceLinkPolicy from './en/insuranceLinkPolicy';
import insurancePolicy from './en/insurancePolicy';
import insurancePolicyList from './en/insurancePolicyList';
import insuranceQuote from './en/insuranceQuote';
import insuranceUnits from './en/insuranceUnits';
import landlords from './en/landlords';
import languages from './en/languages';
import leadContactTimeline from './en/leadContactTimeline';
import leadDetail from './en/leadDetail';
import leads from './en/leads';
import leadsContact from './en/leadsContact';
import leadsRequest from './en/leadsRequest';
import leaseDetails from './en/leaseDetails';
import leaseInsuranceList from './en/leaseInsuranceList';
import leasePicker from './en/leasePicker';
import leases from './en/leases';
import login from './en/login';
import managerDocuments from './en/managerDocuments';
import mediaCard from './en/mediaCard';
import messages from './en/messages';
import modal from './en/modal';
import newVersion from './en/newVersion';
import offline from './en/offline';
import openTickets from './en/openTickets';
import owners from './en/owners';
import parking from './en/parking';
import parkings from './en/parkings';
import pastTickets from './en/pastTickets';
import policyReceipt from './en/policyReceipt';
import profileSettings from './en/profileSettings';
import queuedExports from './en/queuedExports';
import receivePayment from './en/receivePayment';
import recurringBills from './en/recurringBills';
import reportTicket from './en/reportTicket';
import richText from './en/richText';
import SegmentedControlTab from './en/SegmentedControlTab';
import scheduledTicket from './en/scheduledTicket';
import search from './en/search';
import searchFilterNames from './en/searchFilterNames';
import secondFactorAuth from './en/secondFactorAuth';
import securityDeposit from './en/securityDeposit';
import select from './en/select';
import selectValues from './en/selectValues';
import showing from './en/showing';
import sideMenu from './en/sideMenu';
import storage from './en/storage';
import storages from './en/storages';
import tags from './en/tags';
import teamMap from './en/teamMap';
import teamTime from './en/teamTime';
import tenantDashboard from './en/tenantDashboard';
import tenantDetail from './en/tenantDetail';
import tenantPerks from './en/tenantPerks';
import tenants from './en/tenants';
import ticketChat from './en/ticketChat';
import ticketDetail from './en/ticketDetail';
import ticketDetailRecipient from './en/ticketDetailRecipient';
import ticketMessageDetail from './en/ticketMessageDetail';
import ticketRating from './en/ticketRating';
import tickets from './en/tickets';
import time from './en/time';
import timeEntryApproveActions from './en/timeEntryApproveActions';
import timeEntryApproveResults from './en/timeEntryApproveResults';
import timeEntryApproveStatus from './en/timeEntryApproveStatus';
import timeSheetExport from './en/timeSheetExport';
import tos from './en/tos';
import transaction from './en/transaction';
import unitDetail from './en/unitDetail';
import units from './en/units';
import user from './en/user';
import userAuth from './en/userAuth';
import vacantUnits from './en/vacantUnits';
import vendors from './en/vendors';

export default {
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
