/**
 * Labels an individual owner's page, grouped into personal information, properties and company
 * shares. The title ends in '#' with no space, so a number can follow directly, as in 'Individual
 * owner #12'.
 */
export default {
  informations: {
    phoneExtension: 'ext.',
    title: 'Information',
    fullTitle: 'Owner information',
    firstName: 'First name',
    lastName: 'Last name',
    language: 'Language',
    stakeholderAddress: 'Address',
    additionalAddress: 'Additional address',
    phoneNumber: 'Phone number',
    mobileNumber: 'Mobile number',
    faxNumber: 'Fax number',
    email: 'E-mail',
    coOwners: 'Co-owners',
  },
  title: 'Individual owner #',
  properties: {
    title: 'Properties',
    type: 'Type',
    address: 'Address',
  },
  companyShare: {
    title: 'Company shares',
  },
};
