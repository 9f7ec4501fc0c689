/** From the first letter of a badge to its last: colour and place. */
export const kColors = [
  ['#FFDD00', 0.1832],
  ['#FADB14', 0.1833],
  ['#FF8AEC', 0.7768],
] as const;
