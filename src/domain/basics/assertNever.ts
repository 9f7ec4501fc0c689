/** Stands where every case has been handled; the compiler sees to it that none is missing. */
export const assertNever = (value: never): never => {
  throw new Error(`No case for ${JSON.stringify(value)}`);
};
