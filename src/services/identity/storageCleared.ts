let clearing: Promise<unknown> = Promise.resolve();

/** Holds new ids back while the device forgets the old ones: it would take them along. */
export const whileStorageClears = (run: Promise<unknown>) => {
  clearing = run;
};
export const storageCleared = () => clearing;
