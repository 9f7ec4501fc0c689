import { sleep } from '@/services/async/sleep';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const PATIENCE = 6000;
const PAUSE = 1000;

/** Asks again and again, for some seconds, until there is an answer. Without a connection there is none. */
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
