/** The page that the list has come to, once it is nearly there; nothing on the way between two. */
export const settledPage = (position: number, pageCount: number) => {
  'worklet';
  const nearest = Math.min(Math.max(Math.round(position), 0), pageCount - 1);
  return Math.abs(position - nearest) <= 0.1 ? nearest : undefined;
};
