/**
 * Gives the French heading for a building's information.
 */
export default {
  title: "Informations de l'immeuble",
};
