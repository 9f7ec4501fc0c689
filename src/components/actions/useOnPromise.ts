import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { makeDebug } from '@/services/debug';
import { CancelError } from '@/services/errors/CancelError';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useStableRef } from '@/services/observables/useStableRef';
import { ignoreSecondPress } from './ignoreSecondPress';

const debug = makeDebug('actions');

interface ActionState {
  loading: boolean;
  error?: unknown;
}

interface OnPromiseOptions {
  /** Handles the error; without it, an alert shows the error. */
  onError?: (error: unknown) => void;
}

/**
 * Wraps an action: returns whether it is running, and shows its error.
 * A `CancelError` means that the user backed out, and is ignored.
 */
export const useOnPromise = <Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  options?: OnPromiseOptions,
) => {
  const [state, setState] = useState<ActionState>({ loading: false });
  const latest = useRef({ action, onError: options?.onError });
  useLayoutEffect(() => {
    latest.current = { action, onError: options?.onError };
  });
  const run = useCallback(async (...args: Arguments): Promise<Awaited<Result> | undefined> => {
    setState({ loading: true });
    try {
      const result = await latest.current.action(...args);
      setState({ loading: false });
      return result;
    } catch (error) {
      if (error instanceof CancelError) {
        setState({ loading: false });
        return;
      }
      debug.error('%s', error);
      try {
        (latest.current.onError ?? onErrorAlert)(error);
      } finally {
        setState({ loading: false, error });
      }
    }
  }, []);
  const onPromise = useStableRef(() => {
    const press = ignoreSecondPress(run);
    return async (...args: Arguments) => press(...args);
  });
  return { ...state, onPromise };
};
