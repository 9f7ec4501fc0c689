/** Returns the index of the page to which the list has scrolled, or undefined while it is between two pages. */
export const settledPage = (position: number, pageCount: number) => {
  'worklet';
  const nearest = Math.min(Math.max(Math.round(position), 0), pageCount - 1);
  return Math.abs(position - nearest) <= 0.1 ? nearest : undefined;
};
