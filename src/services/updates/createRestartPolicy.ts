import type { AppStateStatus } from 'react-native';
import { sleep } from '@/services/async/sleep';

interface RestartClient {
  /** Whether a restart would change anything: an update is waiting, or the time zone has changed. */
  isDue(): boolean;
  /** Whether nothing is open that a restart would close. */
  isAtRest(): boolean;
  restart(): Promise<void>;
}

/** In ms. No restart after a shorter break, such as a look at another app. On Android, even a dialog is a break. */
const LONG_BREAK = 5 * 60_000;
/** In ms. The delay before a restart: Android reports a tapped push message only after the app is active again. */
const TIME_FOR_LINK = 500;

/** Restarts the app's code when the user comes back after a long break and nothing is open. */
export const createRestartPolicy = ({ isDue, isAtRest, restart }: RestartClient) => {
  let leftAt: number | undefined;
  let isBackByLink = false;
  /** Whether a link or push message came since the last long break. True at first, as one may have opened the app. */
  let wasOpenedByLink = true;
  return {
    wasOpenedByLink: () => wasOpenedByLink,
    /** Resolves to whether the app restarts. */
    onAppState: async (state: AppStateStatus) => {
      if (state === 'background' && leftAt === undefined) {
        leftAt = Date.now();
        isBackByLink = false;
      }
      if (state !== 'active') return false;
      const isBackLate = leftAt !== undefined && Date.now() - leftAt > LONG_BREAK;
      leftAt = undefined;
      if (isBackLate) wasOpenedByLink = isBackByLink;
      if (!isBackLate || !isDue()) return false;
      await sleep(TIME_FOR_LINK);
      if (isBackByLink || leftAt !== undefined || !isAtRest()) return false;
      await restart();
      return true;
    },
    /** Call it when a link or push message opens a page, which a restart would lose. */
    onLink: () => {
      isBackByLink = true;
      wasOpenedByLink = true;
    },
  };
};
