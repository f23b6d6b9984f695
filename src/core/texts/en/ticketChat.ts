/**
 * Words a ticket's conversation, its notification choices and its satisfaction rating. Each
 * notification channel pairs a title with a subTitle, so a new channel should bring both. Rating
 * texts are split by audience: the manager side reports results or a missing rating, while the
 * tenant side asks for one. The score names sit beside those two groups because they serve either
 * view. ratingOf needs a name at {0}, so 'Sam' gives "Sam's rating".
 */
export default {
  today: 'TODAY',
  yesterday: 'YESTERDAY',
  locked: "This ticket has been locked and can't been reopened",
  messageDetails: 'Message details',
  fileDeleted: 'File deleted!',
  imageDeleted: 'Image deleted!',
  notificationDialog: {
    options: {
      email: {
        subTitle: 'Notification by email',
        title: 'Email',
      },
      sms: {
        subTitle: 'Notification by SMS',
        title: 'SMS',
      },
      voice: {
        subTitle: 'Notification by phone call',
        title: 'Voice',
      },
      pushNotifications: {
        title: 'Push notification',
        subTitle: 'Notification by mobile push notification',
      },
    },
    title: 'Notifications',
  },
  rating: {
    manager: {
      averageRate: 'The average rating is',
      title: 'This ticket has been resolved',
      noRating: 'Waiting for tenant to rate this ticket',
      ratingOf: "{0}'s rating",
      or: 'or',
      viewDetails: 'View details',
      survey: 'Satisfaction survey',
      overview: 'Satisfaction overview',
      ratings: 'Tenant ratings',
    },
    tenant: {
      placeholder: 'Do you have any feedback?',
      title: 'How did we handle this ticket?',
      description: 'Select the icon that reflects your level of satisfaction regarding this issue resolving.',
      longDescription:
        'Select the icon that reflects your level of satisfaction regarding the way this issue was addressed. If you have any comments for your building manager, please share them below.',
      edit: 'Edit',
      submittedTitle: 'Your ticket rating',
      note: 'Your note',
    },
    VerySatisfied: 'Very satisfied',
    Satisfied: 'Satisfied',
    Neutral: 'Neutral',
    Dissatisfied: 'Dissatisfied',
    VeryDissatisfied: 'Very dissatisfied',
    DidNotRespond: 'Did not respond',
  },
};
