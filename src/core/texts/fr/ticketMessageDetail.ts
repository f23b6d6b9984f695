export default {
  title: 'Qui a lu ce message',
};
