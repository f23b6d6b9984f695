/**
 * Labels a condo association's French page, with legal and tax details apart from the board's
 * members and terms. The title ends in 'n°' so that an identifying number can follow.
 */
export default {
  title: 'Syndicat de copropriété n°',
  details: {
    title: 'Détails',
    fullTitle: 'Détails du syndicat',
    stakeholderName: 'Nom',
    companyLegalName: 'Raison sociale',
    language: 'Langue',
    addressLocation: 'Adresse',
    federalTaxNumber: 'Numéro de taxe fédérale',
    provincialTaxNumber: 'Numéro de taxe provinciale',
    fiscalYearEndDate: "Fin de l'exercice financier",
  },
  board: {
    title: "Conseil d'administration",
    name: 'Nom',
    startDate: 'Date de début',
    endDate: 'Date de fin',
    status: 'Statut',
  },
};
