import { sleep } from '@/services/async/sleep';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const TIMEOUT = 6000;
const PAUSE = 1000;

/** Repeats `request`, with pauses, until it returns a result. Resolves to undefined after `TIMEOUT` ms without one. */
export const pollForAWhile = async <Result>(request: () => Promise<Result | undefined>) => {
  let isOver = false;
  const untilResult = async () => {
    while (!isOver) {
      const result = await request().catch(onErrorIgnore);
      if (result !== undefined) return result;
      await sleep(PAUSE);
    }
  };
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, TIMEOUT, undefined);
  });
  return Promise.race([untilResult(), timeout]).finally(() => {
    isOver = true;
    clearTimeout(timer);
  });
};
