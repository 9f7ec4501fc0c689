/** Returns the value itself, typed as possibly undefined. */
export const maybe = <T>(value: T): T | undefined => value;
