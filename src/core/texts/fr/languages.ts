export default {
  english: 'English',
  french: 'Français',
  current: 'fr',
};
