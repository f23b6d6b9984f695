/** The tickets that the company starts with, in the languages that its people speak. */

type Writer = 'tenant' | 'manager' | 'team';

export interface TicketSeed {
  /** The tenant's place in the list of tenants; without one only employees take part. */
  tenant?: number;
  /** The number of the category. */
  category: number;
  priority: 'Normal' | 'Serious' | 'Urgent';
  status: 'Open' | 'Resolved' | 'Canceled';
  subStatus: string;
  /** Days ago. */
  created: number;
  /** Days from now; without one the ticket has no due date. */
  due?: number;
  scheduled?: number;
  text: string;
  /** "team" writes to employees only. */
  talk?: [Writer, string][];
  /** The tenant's score from 1 to 5, and a comment. */
  rating?: [number, string];
  tags?: string[];
  isPast?: boolean;
  isAnnouncement?: boolean;
}

const open = (subStatus: string) => ({ status: 'Open', subStatus }) as const;
const resolved = (subStatus: string) => ({ status: 'Resolved', subStatus }) as const;
const canceled = (subStatus: string) => ({ status: 'Canceled', subStatus }) as const;

export const ticketSeeds: TicketSeed[] = [
  {
    tenant: 0,
    category: 26,
    priority: 'Urgent',
    ...open('WorkInProgress'),
    created: 6,
    due: 1,
    scheduled: 1,
    tags: ['plomberie', 'urgent'],
    text: 'Il y a une fuite sous l’évier de la cuisine. L’eau coule dans l’armoire et le plancher commence à gonfler.',
  },
  {
    tenant: 0,
    category: 14,
    priority: 'Normal',
    ...open('NotStarted'),
    created: 1,
    text: 'Le calorifère de la chambre reste froid, même au maximum.',
  },
  {
    tenant: 0,
    category: 9,
    priority: 'Normal',
    ...resolved('RepairsCompleted'),
    created: 12,
    text: 'La prise près du balcon ne fonctionne plus.',
    talk: [
      ['manager', 'Bonjour Élise, Tom passe demain entre 9 h et 11 h.'],
      ['tenant', 'Parfait, merci!'],
      ['manager', 'La prise est remplacée. Bonne journée!'],
    ],
  },
  {
    tenant: 3,
    category: 22,
    priority: 'Serious',
    ...open('Investigating'),
    created: 3,
    due: 2,
    text: 'Mon voisin du dessus joue de la batterie après 23 h, trois soirs cette semaine.',
    talk: [
      ['manager', 'Merci de nous l’avoir dit. Nous lui parlons aujourd’hui.'],
      ['team', 'Deuxième plainte pour ce logement, voir le bail.'],
    ],
  },
  {
    tenant: 5,
    category: 18,
    priority: 'Urgent',
    ...open('NotStarted'),
    created: 0,
    due: 0,
    text: 'Ma clé s’est cassée dans la serrure et je suis devant la porte.',
  },
  {
    tenant: 7,
    category: 12,
    priority: 'Normal',
    ...open('WaitingForRepairs'),
    created: 9,
    text: 'La chute à déchets du 4e étage est bloquée depuis lundi.',
    talk: [['manager', 'Le technicien est réservé pour jeudi.']],
  },
  {
    tenant: 11,
    category: 1,
    priority: 'Serious',
    ...open('ThirdPartyContacted'),
    created: 4,
    due: 3,
    tags: ['hvac'],
    text: 'The air conditioner drips on the carpet and smells of mould.',
    talk: [
      ['manager', 'Thanks for the report. Could you send us a photo of the unit?'],
      ['tenant', 'It is the grey one under the living room window, I will send one tonight.'],
      ['team', 'CoolAir quoted 180 $ for the visit, approved.'],
    ],
  },
  {
    tenant: 12,
    category: 15,
    priority: 'Serious',
    ...open('WorkingOnSolution'),
    created: 5,
    due: 4,
    text: 'I found ants in the pantry again, this time a whole line of them.',
    talk: [['manager', 'Pest control comes on Friday between 1 and 4 pm. Is that all right?']],
  },
  {
    tenant: 14,
    category: 25,
    priority: 'Normal',
    ...open('NotStarted'),
    created: 2,
    text: 'Someone has parked a white van in my spot since yesterday evening.',
  },
  {
    tenant: 16,
    category: 17,
    priority: 'Normal',
    ...open('Delayed'),
    created: 15,
    due: -2,
    text: 'Two of the four washing machines eat the coins and do not start.',
    talk: [
      ['manager', 'The parts are on their way. You get the coins back at the office.'],
      ['tenant', 'Any news? The third one broke as well.'],
    ],
  },
  {
    tenant: 18,
    category: 23,
    priority: 'Normal',
    ...open('ReadByResponsiblePeople'),
    created: 1,
    isAnnouncement: true,
    text: 'The water will be turned off on Tuesday from 10 am to noon while we replace a valve.',
  },
  {
    tenant: 21,
    category: 10,
    priority: 'Urgent',
    ...open('ThirdPartyContacted'),
    created: 0,
    due: 0,
    tags: ['ascenseur'],
    text: 'L’ascenseur s’arrête entre le 2e et le 3e étage, il faut appuyer plusieurs fois pour repartir.',
    talk: [['manager', 'L’entreprise est en route. Prenez l’escalier en attendant, s’il vous plaît.']],
  },
  {
    tenant: 23,
    category: 4,
    priority: 'Normal',
    ...open('NeedAdditionalInfo'),
    created: 7,
    text: 'Le lave-vaisselle ne vide plus son eau.',
    talk: [['manager', 'Quel est le modèle? Le numéro est sur le bord de la porte.']],
  },
  {
    tenant: 26,
    category: 32,
    priority: 'Normal',
    ...open('NotStarted'),
    created: 3,
    text: 'J’aimerais louer un deuxième rangement à partir du mois prochain.',
  },
  {
    tenant: 30,
    category: 35,
    priority: 'Urgent',
    ...open('WorkInProgress'),
    created: 0,
    due: 0,
    tags: ['water'],
    text: 'Water is coming through the bathroom ceiling and it is getting worse!',
    talk: [
      ['manager', 'Victor is on his way. Please switch off the light in that room.'],
      ['tenant', 'He is here, thank you.'],
    ],
  },
  {
    tenant: 32,
    category: 29,
    priority: 'Serious',
    ...open('Pending'),
    created: 8,
    due: -1,
    text: 'My rent went out twice this month. Could you send one of the payments back?',
    talk: [['team', 'Sylvie confirms the double payment.']],
  },
  {
    tenant: 35,
    category: 30,
    priority: 'Serious',
    ...open('Investigating'),
    created: 10,
    text: 'The front door does not lock by itself at night.',
  },
  {
    category: 13,
    priority: 'Normal',
    ...open('WorkInProgress'),
    created: 11,
    due: 6,
    text: 'Repeindre la cage d’escalier du Tilleul avant l’inspection.',
    talk: [['team', 'Peinture commandée, Ahmed commence mercredi.']],
  },
  {
    category: 11,
    priority: 'Serious',
    ...open('NotStarted'),
    created: 4,
    due: 9,
    text: 'Yearly check of the fire extinguishers in Maple Court. Please book the inspector.',
  },
  {
    tenant: 9,
    category: 19,
    priority: 'Normal',
    ...resolved('Complete'),
    created: 18,
    text: 'Pouvez-vous m’envoyer une copie de mon bail?',
    talk: [['manager', 'Elle est dans vos documents. Bonne journée!']],
    rating: [5, 'Très rapide, merci!'],
  },
  {
    tenant: 13,
    category: 7,
    priority: 'Normal',
    ...resolved('ProblemSolvedItself'),
    created: 14,
    text: 'The hallway on the second floor has not been vacuumed for two weeks.',
    rating: [3, 'It took a while.'],
  },
  {
    tenant: 20,
    category: 6,
    priority: 'Normal',
    ...canceled('CreatedByMistake'),
    created: 6,
    text: 'La télévision n’a plus de signal.',
    talk: [['tenant', 'Oubliez ça, c’était le câble.']],
  },
  {
    tenant: 0,
    category: 18,
    priority: 'Normal',
    ...resolved('Complete'),
    created: 96,
    isPast: true,
    text: 'J’ai besoin d’une deuxième clé pour la boîte aux lettres.',
    talk: [['manager', 'Elle vous attend au bureau.']],
    rating: [4, 'Bien, mais le bureau ferme tôt.'],
  },
  {
    tenant: 2,
    category: 34,
    priority: 'Serious',
    ...resolved('RepairsCompleted'),
    created: 120,
    isPast: true,
    text: 'L’eau chaude manque chaque matin vers 7 h.',
    talk: [['manager', 'Le chauffe-eau est remplacé.']],
    rating: [5, 'Excellent service.'],
  },
  {
    tenant: 10,
    category: 24,
    priority: 'Normal',
    ...resolved('NoSolutionPossible'),
    created: 150,
    isPast: true,
    text: 'There is a smell of cooking in the stairwell every evening.',
    rating: [2, 'Nothing has changed.'],
  },
  {
    tenant: 15,
    category: 31,
    priority: 'Normal',
    ...resolved('Complete'),
    created: 88,
    isPast: true,
    text: 'Somebody smokes on the balcony below mine, and it all comes in.',
    talk: [['manager', 'We have talked to them. Please tell us if it happens again.']],
  },
  {
    tenant: 24,
    category: 27,
    priority: 'Normal',
    ...canceled('NoLongerAnIssue'),
    created: 130,
    isPast: true,
    text: 'Où vont les cartons maintenant que le bac bleu a disparu?',
  },
  {
    tenant: 33,
    category: 33,
    priority: 'Urgent',
    ...resolved('UnfortunatelyWeCannotHelp'),
    created: 110,
    isPast: true,
    text: 'My bicycle was stolen from the bike room last night.',
    talk: [['manager', 'We are sorry. The police can have the recordings from the camera.']],
    rating: [1, 'The camera was off.'],
  },
  {
    category: 38,
    priority: 'Normal',
    ...resolved('Complete'),
    created: 101,
    isPast: true,
    text: 'Meet the new cleaning company at Harbour House.',
  },
  {
    tenant: 37,
    category: 28,
    priority: 'Normal',
    ...resolved('RepairsCompleted'),
    created: 93,
    isPast: true,
    text: 'The handle of the balcony door came off.',
    rating: [4, ''],
  },
];

/** Tickets that come later, once or again and again. */
export const scheduledSeeds = [
  { category: 11, building: 0, frequency: 'Yearly', next: 40, made: 3, text: 'Vérifier les extincteurs.' },
  {
    category: 7,
    building: 1,
    frequency: 'Weekly',
    next: 3,
    made: 21,
    text: 'Clean the lobby and the elevator.',
  },
  {
    category: 14,
    building: 2,
    frequency: 'EverySixMonths',
    next: 25,
    made: 2,
    text: 'Purger les calorifères.',
  },
  { category: 12, building: 3, frequency: 'Daily', next: 1, made: 64, text: 'Take the bins out.' },
  {
    category: 23,
    building: 0,
    frequency: 'OneTime',
    next: 9,
    made: 0,
    text: 'Avis: lavage du stationnement jeudi.',
  },
];
