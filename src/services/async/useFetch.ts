import { useCallback, useEffect, useState } from 'react';

type FetchState<Result> =
  | { status: 'loading'; result?: undefined; error?: undefined }
  | { status: 'success'; result: Result; error?: undefined }
  | { status: 'error'; result?: undefined; error: Error };

const asError = (failure: unknown) =>
  failure instanceof Error
    ? failure
    : new Error(String((failure as { message?: unknown } | null | undefined)?.message ?? failure));

/** Loads at once, and again whenever `fn` is another function: give it a memoised one. */
export const useFetch = <Args extends unknown[], Result>(
  fn?: (...args: Partial<Args>) => Promise<Result>,
) => {
  const [state, setState] = useState<FetchState<Result>>({ status: 'loading' });
  const refetch = useCallback(
    async (...args: Args | []) => {
      if (!fn) return undefined;
      setState({ status: 'loading' });
      try {
        const result = await fn(...(args as Args)); // it is called without arguments first
        setState({ status: 'success', result });
        return result;
      } catch (failure) {
        setState({ status: 'error', error: asError(failure) });
        return undefined;
      }
    },
    [fn],
  );
  useEffect(() => {
    refetch();
  }, [refetch]);
  return [state, refetch, setState] as const;
};
