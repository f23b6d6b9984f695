/**
 * Captions tags and the action that creates one.
 */
export default {
  createTag: 'Create tag',
  tags: 'Tags',
};
