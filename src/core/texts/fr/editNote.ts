/**
 * Words note editing in French, including the conflict and replace prompts.
 */
export default {
  changedMeanwhile: "Quelqu'un a modifié cette note entre-temps",
  noteUpdated: 'Note mis à jour',
  notReplaced: 'Non enregistrée',
  replace: 'La remplacer',
  title: 'Editer une note',
};
