import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

let works = 0;

/** A phone that locks itself breaks off what is compressed and sent: it waits until the work has ended. */
export const whileAwake = async <T>(work: () => Promise<T>) => {
  const tag = `work-${++works}`;
  await activateKeepAwakeAsync(tag).catch(onErrorIgnore);
  try {
    return await work();
  } finally {
    deactivateKeepAwake(tag).catch(onErrorIgnore);
  }
};
