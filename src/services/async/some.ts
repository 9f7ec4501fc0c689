/** True as soon as one result satisfies the predicate, false once none does. A failure satisfies nothing. */
export const some = <T>(predicate: (value: T) => boolean, promises: Promise<T>[]): Promise<boolean> =>
  new Promise((resolve) => {
    const checks = promises.map(async (promise) => {
      try {
        if (predicate(await promise)) resolve(true);
      } catch {
        // Whoever made the promise handles its failure.
      }
    });
    Promise.all(checks).then(() => resolve(false));
  });
