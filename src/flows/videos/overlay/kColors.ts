/** Gradient stops for the text of a badge: colour and position. */
export const kColors = [
  ['#FFDD00', 0.1832],
  ['#FADB14', 0.1833],
  ['#FF8AEC', 0.7768],
] as const;
