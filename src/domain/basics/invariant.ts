/** Throws if a condition that must always hold is false. */
export default function invariant(condition: unknown, message = 'This must never happen'): asserts condition {
  if (!condition) throw new Error(message);
}
