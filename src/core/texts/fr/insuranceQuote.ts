export default {
  quoteSteps: {
    addressProvinceShouldBeSame: "La nouvelle adresse doit être dans la même province que l'adresse initiale",
    call: 'Appelez - ',
    confirmInfomationOfTheInsured: "Confirmer les renseignements sur l'assuré",
    confirmTheAddress: "Confirmer l'adresse à assurer",
    firstName: 'Prénom',
    haveQuestions: 'Vous avez des questions',
    policyStartDate: 'Date de début de la police',
    setPolicyStartDate:
      "Choisissez la date de début; elle peut être n'importe quand à compter de la date d'emménagement.",
    startWIthBasic: 'Commençons par le début',
    submitYourQuote: 'Demander une soumission',
    lastName: 'Nom',
    dateOfBirth: 'Date de naissance',
    phoneNumber: 'Numéro de téléphone',
  },
  quoteTitle: 'Demande de soumission',
};
