import { sleep } from '@/services/async/sleep';

/** Resolves when the host dismisses the alert. */
export const showPracticeAlert = async (minutes: number) => {
  // `alert` blocks rendering, so let the page paint first.
  await sleep(0);
  alert(
    `You are currently in Practice Mode and only people with the direct link to your live show can tune in.Will remind you again in ${minutes} minutes`,
  );
};
