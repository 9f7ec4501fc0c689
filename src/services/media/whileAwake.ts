import { keepAwake } from './keepAwake';

let begun = 0;
let running = 0;

/** Whether a compression or an upload is running, even if the user has left its page. */
export const isAtWork = () => running > 0;

/** Keeps the phone from locking itself during the work: that would abort a compression or an upload. */
export const whileAwake = async <T>(work: () => Promise<T>) => {
  const release = keepAwake(`work-${++begun}`);
  running++;
  try {
    return await work();
  } finally {
    running--;
    release();
  }
};
