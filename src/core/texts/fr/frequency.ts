export default {
  Daily: 'Une fois par jour',
  EveryFourWeeks: 'Toutes les quatre semaines',
  EverySixMonths: 'Tous les six mois',
  EveryTwoMonths: 'Tous les deux mois',
  EveryTwoWeeks: 'Toutes les deux semaines',
  Monthly: 'Une fois par mois',
  OneTime: 'Une seule fois',
  Quarterly: 'Une fois par trimestre',
  Weekly: 'Une fois par semaine',
  Yearly: 'Une fois par année',
};
