export default {
  linkPolicyTitle: "Association de police d'assurance",
  findAndLinkPolicy: 'Trouver et associer une police',
  linkPolicyDescription:
    "Si vous avez déjà une police d'assurance achetée auprès de BrokerLink, vous pouvez l'associer à votre unité actuelle. Votre propriétaire aura ainsi les renseignements nécessaires pour vérifier que votre logement est assuré.",
  pleaseEnterPolicyID: 'Veuillez entrer votre ID de police {insuranceCompanyName}',
  policyId: 'ID de la police',
  linkPolicy: 'Associer la police',
  lookingForPolicy: 'Recherche de la police',
  processWaiting: "Cette opération peut prendre jusqu'à 1 minute.",
  pleaseWait: 'Veuillez patienter',
  policyHasBeenFound: 'La police a été trouvée et associée',
  policyNotFound:
    "La police est introuvable ou est déjà associée à un autre utilisateur. Veuillez essayer un autre ID de police ou communiquer avec le soutien à l'adresse ",
};
