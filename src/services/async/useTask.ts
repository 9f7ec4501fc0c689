import { useState } from 'react';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { sleep } from './sleep';
import { usePersistFn } from './usePersistFn';

interface TaskOptions<Result> {
  /** Waits `delay` ms and returns `result` instead of running the task. */
  simulate?: boolean;
  delay?: number;
  result?: Result;
  alertError?: boolean;
}

/** Returns `request`, which runs the task, and the task's state. `request` rejects if the task fails. */
export const useTask = <Args extends unknown[], Result>(
  task: (...args: Args) => Promise<Result>,
  { simulate, delay, result, alertError }: TaskOptions<Result> = {},
) => {
  const [state, setState] = useState<{ loading: boolean; error?: unknown }>({ loading: false });
  const simulated = async () => {
    await sleep(delay || 3000);
    return result as Result;
  };
  const request = usePersistFn(async (...args: Args): Promise<Result> => {
    setState({ loading: true });
    try {
      const done = await (simulate ? simulated() : task(...args));
      setState({ loading: false });
      return done;
    } catch (error) {
      if (alertError) showAlert(errorMessage(error));
      setState({ loading: false, error });
      throw error;
    }
  });
  return { ...state, request };
};
