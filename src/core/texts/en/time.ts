/**
 * Words relative dates in lowercase 'today', unlike the chat's 'TODAY'.
 */
export default {
  today: 'today',
  everythingBefore: 'Everything before',
};
