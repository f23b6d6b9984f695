/** Tells screen readers that a button is the chosen one: browsers call it "pressed", phones "selected". */
export const pressed = (isPressed = false) => ({
  'aria-pressed': isPressed,
  accessibilityState: { selected: isPressed },
});
