import type { TreeRef } from './cloud';

type TreeListener = Parameters<TreeRef['on']>[1];

/** The listeners of the realtime database by path, so that "off" can end one or all. */
export const createTreeListeners = () => {
  const open = new Set<{ path: string; listener: TreeListener; stop(): void }>();
  return {
    add: (path: string, listener: TreeListener, stop: () => void) => void open.add({ path, listener, stop }),
    end: (path: string, listener?: TreeListener) => {
      for (const one of [...open]) {
        if (one.path !== path || (listener && one.listener !== listener)) continue;
        open.delete(one);
        one.stop();
      }
    },
  };
};
