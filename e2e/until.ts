import { setTimeout as pause } from 'node:timers/promises';

/** Calls `look` repeatedly until it resolves to something other than undefined. Throws after a minute. */
export const until = async <Sight>(what: string, look: () => Promise<Sight | undefined>): Promise<Sight> => {
  for (const end = Date.now() + 60_000; Date.now() < end; await pause(50)) {
    const sight = await look();
    if (sight !== undefined) return sight;
  }
  throw new Error(`Timed out while waiting for ${what}`);
};
