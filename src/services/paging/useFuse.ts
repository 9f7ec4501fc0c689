import { useEffect, useRef, useState } from 'react';
import { defer, retry, switchMap, timer } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';

const debug = makeDebug('paging');

const TICKS = 3;
const WINDOW = 30_000;
const RECOVERY_AFTER = 20_000;

/** Blows when `tick` is called too often. Some time later it calls `recover`, and resets once that has succeeded. */
export const useFuse = (recover: () => Promise<unknown>) => {
  const [isBlown, setIsBlown] = useState(false);
  const counted = useRef({ ticks: 0, since: Date.now() }).current;

  const tick = usePersistFn(() => {
    debug('useFuse: tick');
    // A quiet period restarts the time window but keeps the count; only blowing the fuse resets it.
    if (Date.now() - counted.since >= WINDOW) counted.since = Date.now();
    else if (++counted.ticks === TICKS) {
      debug('useFuse: fused');
      Object.assign(counted, { ticks: 0, since: Date.now() });
      setIsBlown(true);
    }
  });

  useEffect(() => {
    if (!isBlown) return;
    const recovery = defer(() => timer(RECOVERY_AFTER))
      .pipe(
        switchMap(() => {
          debug('useFuse: recovery');
          return recover();
        }),
        retry(),
      )
      .subscribe(() => {
        counted.since = Date.now();
        setIsBlown(false);
      });
    return () => recovery.unsubscribe();
  }, [isBlown, counted, recover]);

  return { isBlown, tick };
};
