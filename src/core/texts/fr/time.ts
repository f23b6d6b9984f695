export default {
  today: "aujourd'hui",
  everythingBefore: 'Tout avant',
};
