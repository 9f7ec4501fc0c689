/** The form may have stood open for long. */
export const requireTimeToCome = (date: Date) => {
  if (date.getTime() <= Date.now()) throw new Error('This time has passed. Please choose a later one.');
};
