import { sleep } from '@/services/async/sleep';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const PATIENCE = 6000;
const PAUSE = 1000;

/** Repeats `ask`, with pauses, until it returns a result. Resolves to undefined after `PATIENCE` ms without one. */
export const askForAWhile = async <Answer>(ask: () => Promise<Answer | undefined>) => {
  let isOver = false;
  const untilAnswered = async () => {
    while (!isOver) {
      const answer = await ask().catch(onErrorIgnore);
      if (answer !== undefined) return answer;
      await sleep(PAUSE);
    }
  };
  const patience = sleep(PATIENCE).then(() => undefined);
  return Promise.race([untilAnswered(), patience]).finally(() => {
    isOver = true;
  });
};
