import type { AppStateStatus } from 'react-native';
import { sleep } from '@/services/async/sleep';

interface RestartClient {
  /** Whether the app would be another one after a restart. */
  isDue(): boolean;
  /** Whether nobody would lose anything by it. */
  isAtRest(): boolean;
  restart(): Promise<void>;
}

/** Who looked at a code or a picture elsewhere goes on there. Android is away for each picker and question. */
const LONG_BREAK = 5 * 60_000;
/** Android names the message that led somebody back only after the return. */
const TIME_TO_LEAD = 500;

/** Restarts the app's code for who comes back to a resting app after a long time. */
export const createRestartPolicy = ({ isDue, isAtRest, restart }: RestartClient) => {
  let leftAt: number | undefined;
  let isLedBack = false;
  /** Since the last long break. The app itself may have been opened by a link. */
  let isLed = true;
  return {
    isLed: () => isLed,
    /** Whether the app restarts. */
    onAppState: async (state: AppStateStatus) => {
      if (state === 'background' && leftAt === undefined) {
        leftAt = Date.now();
        isLedBack = false;
      }
      if (state !== 'active') return false;
      const isBackLate = leftAt !== undefined && Date.now() - leftAt > LONG_BREAK;
      leftAt = undefined;
      if (isBackLate) isLed = isLedBack;
      if (!isBackLate || !isDue()) return false;
      await sleep(TIME_TO_LEAD);
      if (isLedBack || leftAt !== undefined || !isAtRest()) return false;
      await restart();
      return true;
    },
    /** A link or a message leads to a page, which a restart would lose. */
    onLead: () => {
      isLedBack = true;
      isLed = true;
    },
  };
};
