export default {
  title: 'Condo association #',
  details: {
    title: 'Details',
    fullTitle: 'Association details',
    stakeholderName: 'Name',
    companyLegalName: 'Company legal name',
    language: 'Language',
    addressLocation: 'Address',
    federalTaxNumber: 'Federal tax ID',
    provincialTaxNumber: 'Provincial tax ID',
    fiscalYearEndDate: 'Fiscal year end date',
  },
  board: {
    title: 'Board',
    name: 'Name',
    startDate: 'Start date',
    endDate: 'End date',
    status: 'Status',
  },
};
