/** The default bid increment for prices below each limit. */
const ladder: [below: number, increment: number][] = [
  [24.99, 1],
  [99.99, 2],
  [199.99, 3],
  [349.99, 5],
  [499.99, 8],
  [999.99, 10],
  [1999.99, 20],
  [3999.99, 50],
  [Number.POSITIVE_INFINITY, 100],
];

/** Returns the increments that a bidder can choose at this price, the default one first. */
export const incrementsAtPrice = (price: number) =>
  ladder.filter(([below]) => below > price).map(([, increment]) => increment);
