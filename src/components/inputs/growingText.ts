/** The style of a text area that grows with its text. Browsers keep it at its first height without this. */
export const growingText = { fieldSizing: 'content' } as object;
