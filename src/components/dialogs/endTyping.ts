import { Keyboard } from 'react-native';

let leaveEditor = () => {};

/** Tells how to end the typing in a web view that has just got the focus: the phone knows its own fields only. */
export const noteEditor = (leave: () => void) => {
  leaveEditor = leave;
};

/** Closes the keyboard, whatever it was opened for. */
export function endTyping() {
  Keyboard.dismiss();
  leaveEditor();
  leaveEditor = () => {};
}
