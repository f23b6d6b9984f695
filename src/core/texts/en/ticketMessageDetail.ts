/**
 * Titles the view that tells who has read a message.
 */
export default {
  title: 'Message read status',
};
