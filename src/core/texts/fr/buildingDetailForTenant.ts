/**
 * Captions emergency contacts and building rules for tenants in French.
 */
export default {
  emergencyContact: "Contacts en cas d'urgence",
  buildingsRules: "Règlements de l'immeuble",
};
