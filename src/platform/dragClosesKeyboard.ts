/** For a ScrollView or list: a finger that drags it closes the keyboard. */
export const dragClosesKeyboard = { keyboardDismissMode: 'on-drag' } as const;
