/** Resolves to true as soon as one result satisfies the predicate, or to false if none does. Rejections are skipped. */
export const some = <T>(predicate: (value: T) => boolean, promises: Promise<T>[]): Promise<boolean> =>
  new Promise((resolve) => {
    const checks = promises.map(async (promise) => {
      try {
        if (predicate(await promise)) resolve(true);
      } catch {
        // Counts like a result that doesn't satisfy the predicate.
      }
    });
    Promise.all(checks).then(() => resolve(false));
  });
