export default {
  inquires: 'Requêtes',
  inquiresConvertedToLease: 'Requêtes converties en baux\u00a0: ',
  inquiriesConvertedToLeaseProposal: 'Requêtes converties en propositions de bail\u00a0: ',
  inquiryPerChannel: "Requêtes par site d'annonce",
  leadConversation: 'Conversion des requêtes en baux',
  leaseProposal: 'Proposition de bail',
  totalInquires: 'Total des requêtes',
  uniqueConvertedLease: 'Baux convertis uniques\u00a0: ',
  uniqueConvertedLeaseProposal: 'Propositions de bail converties uniques\u00a0: ',
};
