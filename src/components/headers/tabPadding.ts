/**
 * The room on both sides of each tab's name, given how wide the names are. Where not all fit, the screen's edge cuts
 * one in two, which shows that more follow; between two names it would look like the end.
 */
export function tabPadding(names: number[], width: number) {
  for (let padding = 20; padding > 8; padding -= 1) {
    let start = padding;
    for (const name of names) {
      const isCut = start + 12 < width && width < start + name - 6;
      if (isCut) return padding;
      start += name + 2 * padding;
    }
    const end = start - 2 * padding;
    if (end <= width) return padding;
  }
  return 8;
}
