type Results<Promises> = { [Key in keyof Promises]: Awaited<Promises[Key]> };

/** `Promise.all` for a record. */
export const objAll = async <Promises extends Record<string, unknown>>(promises: Promises) => {
  const entries = Object.entries(promises).map(async ([key, promise]) => [key, await promise]);
  return Object.fromEntries(await Promise.all(entries)) as Results<Promises>;
};
