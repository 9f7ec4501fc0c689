/** Outside every handler, so that nobody catches it. */
export const fakeCrash = () => {
  setTimeout(() => {
    throw new Error('A crash on purpose');
  });
};
