import type { Row } from './lists';

/**
 * The tickets that the company starts with, in the languages that its people speak: what is known, what is asked
 * for, and what is said about it by the tenant, the manager, or the team among itself. The tenant's rating from 1
 * to 5 comes last. A tenant is a place in the list of tenants; `created` is in days ago, `due` in days from now.
 */
export const ticketSeeds: [facts: Row, description: string, ...talk: string[]][] = [
  [
    { tenant: 0, category: 26, priority: 'Urgent', subStatus: 'WorkInProgress', created: 6, due: 1 },
    'Il y a une fuite sous l’évier de la cuisine. L’eau coule dans l’armoire et le plancher commence à gonfler.',
  ],
  [
    { tenant: 0, category: 14, subStatus: 'NotStarted', created: 1 },
    'Le calorifère de la chambre reste froid, même au maximum.',
  ],
  [
    { tenant: 0, category: 9, subStatus: 'RepairsCompleted', created: 12 },
    'La prise près du balcon ne fonctionne plus.',
    'manager: Bonjour Élise, Tom passe demain entre 9 h et 11 h.',
    'tenant: Parfait, merci!',
    'manager: La prise est remplacée. Bonne journée!',
  ],
  [
    { tenant: 3, category: 22, priority: 'Serious', subStatus: 'Investigating', created: 3, due: 2 },
    'Mon voisin du dessus joue de la batterie après 23 h, trois soirs cette semaine.',
    'manager: Merci de nous l’avoir dit. Nous lui parlons aujourd’hui.',
    'team: Deuxième plainte pour ce logement, voir le bail.',
  ],
  [
    { tenant: 5, category: 18, priority: 'Urgent', subStatus: 'NotStarted', created: 0, due: 0 },
    'Ma clé s’est cassée dans la serrure et je suis devant la porte.',
  ],
  [
    { tenant: 7, category: 12, subStatus: 'WaitingForRepairs', created: 9 },
    'La chute à déchets du 4e étage est bloquée depuis lundi.',
    'manager: Le technicien est réservé pour jeudi.',
  ],
  [
    { tenant: 11, category: 1, priority: 'Serious', subStatus: 'ThirdPartyContacted', created: 4, due: 3 },
    'The air conditioner drips on the carpet and smells of mould.',
    'manager: Thanks for the report. Could you send us a photo of the unit?',
    'tenant: It is the grey one under the living room window, I will send one tonight.',
    'team: CoolAir quoted 180 $ for the visit, approved.',
  ],
  [
    { tenant: 12, category: 15, priority: 'Serious', subStatus: 'WorkingOnSolution', created: 5, due: 4 },
    'I found ants in the pantry again, this time a whole line of them.',
    'manager: Pest control comes on Friday between 1 and 4 pm. Is that all right?',
  ],
  [
    { tenant: 14, category: 25, subStatus: 'NotStarted', created: 2, issueTags: ['visiteurs'] },
    'Someone has parked a white van in my spot since yesterday evening.',
  ],
  [
    { tenant: 16, category: 17, subStatus: 'Delayed', created: 15, due: -2 },
    'Two of the four washing machines eat the coins and do not start.',
    'manager: The parts are on their way. You get the coins back at the office.',
    'tenant: Any news? The third one broke as well.',
  ],
  [
    { tenant: 18, category: 23, subStatus: 'ReadByResponsiblePeople', created: 1, isAnnouncement: true },
    'The water will be turned off on Tuesday from 10 am to noon while we replace a valve.',
  ],
  [
    { tenant: 21, category: 10, priority: 'Urgent', subStatus: 'ThirdPartyContacted', created: 0, due: 0 },
    'L’ascenseur s’arrête entre le 2e et le 3e étage, il faut appuyer plusieurs fois pour repartir.',
    'manager: L’entreprise est en route. Prenez l’escalier en attendant, s’il vous plaît.',
  ],
  [
    { tenant: 23, category: 4, subStatus: 'NeedAdditionalInfo', created: 7 },
    'Le lave-vaisselle ne vide plus son eau.',
    'manager: Quel est le modèle? Le numéro est sur le bord de la porte.',
  ],
  [
    { tenant: 26, category: 32, subStatus: 'NotStarted', created: 3 },
    'J’aimerais louer un deuxième rangement à partir du mois prochain.',
  ],
  [
    { tenant: 30, category: 35, priority: 'Urgent', subStatus: 'WorkInProgress', created: 0, due: 0 },
    'Water is coming through the bathroom ceiling and it is getting worse!',
    'manager: Victor is on his way. Please switch off the light in that room.',
    'tenant: He is here, thank you.',
  ],
  [
    { tenant: 32, category: 29, priority: 'Serious', subStatus: 'Pending', created: 8, due: -1 },
    'My rent went out twice this month. Could you send one of the payments back?',
    'team: Sylvie confirms the double payment.',
  ],
  [
    { tenant: 35, category: 30, priority: 'Serious', subStatus: 'Investigating', created: 10 },
    'The front door does not lock by itself at night.',
  ],
  [
    { category: 13, subStatus: 'WorkInProgress', created: 11, due: 6 },
    'Repeindre la cage d’escalier du Tilleul avant l’inspection.',
    'team: Peinture commandée, Ahmed commence mercredi.',
  ],
  [
    { category: 11, priority: 'Serious', subStatus: 'NotStarted', created: 4, due: 9 },
    'Yearly check of the fire extinguishers in Maple Court. Please book the inspector.',
  ],
  [
    { tenant: 8, category: 19, subStatus: 'Complete', created: 18 },
    'Pouvez-vous m’envoyer une copie de mon bail?',
    'manager: Elle est dans vos documents. Bonne journée!',
    '5: Très rapide, merci!',
  ],
  [
    { tenant: 13, category: 7, subStatus: 'ProblemSolvedItself', created: 14 },
    'The hallway on the second floor has not been vacuumed for two weeks.',
    '3: It took a while.',
  ],
  [
    { tenant: 0, category: 6, subStatus: 'CreatedByMistake', created: 2 },
    'La télévision n’a plus de signal.',
    'tenant: Oubliez ça, c’était le câble.',
    'manager: C’est noté, merci!',
  ],
  [
    { tenant: 0, category: 18, subStatus: 'Complete', created: 96 },
    'J’ai besoin d’une deuxième clé pour la boîte aux lettres.',
    'manager: Elle vous attend au bureau.',
    '4: Bien, mais le bureau ferme tôt.',
  ],
  [
    { tenant: 2, category: 34, priority: 'Serious', subStatus: 'RepairsCompleted', created: 120 },
    'L’eau chaude manque chaque matin vers 7 h.',
    'manager: Le chauffe-eau est remplacé.',
    '5: Excellent service.',
  ],
  [
    { tenant: 10, category: 24, subStatus: 'NoSolutionPossible', created: 150 },
    'There is a smell of cooking in the stairwell every evening.',
    '2: Nothing has changed.',
  ],
  [
    { tenant: 15, category: 31, subStatus: 'Complete', created: 88 },
    'Somebody smokes on the balcony below mine, and it all comes in.',
    'manager: We have talked to them. Please tell us if it happens again.',
  ],
  [
    { tenant: 24, category: 27, subStatus: 'NoLongerAnIssue', created: 130 },
    'Où vont les cartons maintenant que le bac bleu a disparu?',
  ],
  [
    { tenant: 33, category: 33, priority: 'Urgent', subStatus: 'UnfortunatelyWeCannotHelp', created: 110 },
    'My bicycle was stolen from the bike room last night.',
    'manager: We are sorry. The police can have the recordings from the camera.',
    '1: The camera was off.',
  ],
  [{ category: 38, subStatus: 'Complete', created: 101 }, 'Meet the new cleaning company at Harbour House.'],
  [
    { tenant: 37, category: 28, subStatus: 'RepairsCompleted', created: 93 },
    'The handle of the balcony door came off.',
    '4: ',
  ],
];

/** Tickets that come later: category, building, how often, in how many days the next one, how many so far. */
export const scheduledSeeds: [number, number, string, number, number, text: string][] = [
  [11, 1, 'Yearly', 40, 3, 'Vérifier les extincteurs.'],
  [7, 2, 'Weekly', 3, 21, 'Clean the lobby and the elevator.'],
  [14, 3, 'EverySixMonths', 25, 2, 'Purger les calorifères.'],
  [12, 4, 'Daily', 1, 64, 'Take the bins out.'],
  [23, 1, 'OneTime', 9, 0, 'Avis: lavage du stationnement jeudi.'],
];
