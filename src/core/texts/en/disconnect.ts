export default {
  success: 'Logged out successfully',
  warning: {
    message:
      'The actions that were executed offline have not been sent to the server yet. If you leave before the sync is done, data might be lost.',
    question: 'What will you do?',
    quit: 'Leave anyway',
    stay: 'Stay',
    title: 'Do no leave yet!',
  },
};
