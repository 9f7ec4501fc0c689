/** Throws if the time has passed, as the form may have been open for a long time. */
export const requireTimeToCome = (date: Date) => {
  if (date.getTime() <= Date.now()) throw new Error('This time has passed. Please choose a later one.');
};
