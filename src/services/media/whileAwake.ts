import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

let works = 0;
const running = new Set<string>();

/** Whether something is being compressed or sent, also for a page that was left. */
export const isAtWork = () => running.size > 0;

/** A phone that locks itself breaks off what is compressed and sent: it waits until the work has ended. */
export const whileAwake = async <T>(work: () => Promise<T>) => {
  const tag = `work-${++works}`;
  running.add(tag);
  await activateKeepAwakeAsync(tag).catch(onErrorIgnore);
  try {
    return await work();
  } finally {
    running.delete(tag);
    deactivateKeepAwake(tag).catch(onErrorIgnore);
  }
};
