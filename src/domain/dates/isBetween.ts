type TimeWindow = readonly [from: Date, to: Date];
type WindowOptions = { includeFrom?: boolean; includeTo?: boolean };

/** Both ends are exclusive, unless an option includes them. */
export const isBetween = (...given: [TimeWindow, Date] | [TimeWindow, WindowOptions, Date]): boolean => {
  const [[from, to], { includeFrom, includeTo }, instant]: [TimeWindow, WindowOptions, Date] =
    given.length === 2 ? [given[0], {}, given[1]] : given;
  const lower = from.getTime() - (includeFrom ? 1 : 0);
  const upper = to.getTime() + (includeTo ? 1 : 0);
  return lower < instant.getTime() && instant.getTime() < upper;
};
