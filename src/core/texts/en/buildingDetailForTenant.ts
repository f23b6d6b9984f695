export default {
  emergencyContact: 'Emergency contacts',
  buildingsRules: 'Building rules',
};
