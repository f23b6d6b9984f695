/** The bars that head sheets: what stands left and what stands right go to the two ends. */
export const modalBarStyles = {
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  right: { height: '100%', flexDirection: 'row', alignItems: 'center' },
} as const;
