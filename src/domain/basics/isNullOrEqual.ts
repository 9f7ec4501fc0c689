import { isNotNull } from './isNotNull';

export const isNullOrEqual = <T>(a: T | null | undefined, b: T) => !isNotNull(a) || Object.is(a, b);
