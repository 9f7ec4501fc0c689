import { useCallback, useEffect, useRef, useState } from 'react';

type FetchState<Result> =
  | { status: 'loading'; result?: undefined; error?: undefined }
  | { status: 'success'; result: Result; error?: undefined }
  | { status: 'error'; result?: undefined; error: Error };

const asError = (failure: unknown) =>
  failure instanceof Error
    ? failure
    : new Error(String((failure as { message?: unknown } | null | undefined)?.message ?? failure));

/**
 * Calls `fn` immediately, and again whenever it is another function: pass a memoised one. A refetch keeps the last
 * result until the next one arrives.
 */
export const useFetch = <Args extends unknown[], Result>(
  fn?: (...args: Partial<Args>) => Promise<Result>,
) => {
  const [state, setState] = useState<FetchState<Result>>({ status: 'loading' });
  const fetches = useRef(0);
  const refetch = useCallback(
    async (...args: Args | []) => {
      if (!fn) return undefined;
      const thisFetch = ++fetches.current;
      const show = (next: FetchState<Result>) => {
        if (thisFetch !== fetches.current) return;
        setState((last) => (last.status === 'success' && next.status !== 'success' ? last : next));
      };
      show({ status: 'loading' });
      try {
        const result = await fn(...(args as Args)); // the effect below calls this without arguments
        show({ status: 'success', result });
        return result;
      } catch (failure) {
        show({ status: 'error', error: asError(failure) });
        return undefined;
      }
    },
    [fn],
  );
  useEffect(() => {
    if (!fn) return;
    setState({ status: 'loading' });
    void refetch();
  }, [fn, refetch]);
  return [state, refetch, setState] as const;
};
