/** The same value, to be treated as possibly absent. */
export const maybe = <T>(value: T): T | undefined => value;
