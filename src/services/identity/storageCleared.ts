let clearing: Promise<unknown> = Promise.resolve();

/** Makes new ids wait until the storage is cleared, which would delete them too. */
export const whileStorageClears = (run: Promise<unknown>) => {
  clearing = run;
};
export const storageCleared = () => clearing;
