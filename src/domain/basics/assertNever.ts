/** For the end of a `switch` over a union: the code doesn't compile while a case is missing. */
export const assertNever = (value: never): never => {
  throw new Error(`No case for ${JSON.stringify(value)}`);
};
