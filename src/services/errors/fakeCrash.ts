/** Throws from a timer, so that only the global error handler catches it. */
export const fakeCrash = () => {
  setTimeout(() => {
    throw new Error('A crash on purpose');
  });
};
