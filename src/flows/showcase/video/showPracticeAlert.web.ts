import { sleep } from '@/services/async/sleep';

/** Ends once the host has dismissed it. */
export const showPracticeAlert = async (minutes: number) => {
  // The page stands still meanwhile: it is drawn first.
  await sleep(0);
  alert(
    `You are currently in Practice Mode and only people with the direct link to your live show can tune in.Will remind you again in ${minutes} minutes`,
  );
};
