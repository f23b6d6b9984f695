/**
 * Words app update prompts in two strengths: one can be postponed through installLater, while
 * forceUpdate says continuing requires the latest version.
 */
export default {
  updateRequired: 'Update required',
  newVersionAvailble: 'A new version of the Tovarin app is now available',
  installUpdate: 'Install update',
  installLater: 'Install update later',
  forceUpdate: 'To continue using the Tovarin app, you must install the latest version',
  updateNewVersion: 'Update to new version',
};
