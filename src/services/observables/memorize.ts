/** One result per argument: the readers of one document share one stream. */
export const memorize = <Argument, Result>(make: (argument: Argument) => Result) => {
  const results = new Map<Argument, Result>();
  return (argument: Argument): Result => {
    const known = results.get(argument);
    if (known !== undefined || results.has(argument)) return known as Result;
    const made = make(argument);
    results.set(argument, made);
    return made;
  };
};
