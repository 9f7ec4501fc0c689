/** Throws when what must always hold does not. */
export default function invariant(condition: unknown, message = 'This must never happen'): asserts condition {
  if (!condition) throw new Error(message);
}
