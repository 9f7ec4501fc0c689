import { useEffect, useMemo } from 'react';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { type Deferred, defer } from '@/services/async/defer';

/** In ms. An image that never loads must not block sharing. */
const LONGEST_WAIT = 10_000;

const waitFor = (picture: string | undefined) => {
  const drawn = defer();
  if (!picture) drawn.resolve();
  return drawn;
};

interface ReadyInputs {
  target: SharingTarget;
  image?: string;
  avatar?: string;
  onStartInitialize?: (ready: Promise<unknown>) => void;
}

/**
 * Calls `onStartInitialize` with a promise that resolves when all images have loaded, failed or timed out. Returns
 * their load callbacks.
 */
export const useShareImageReady = ({ target, image, avatar, onStartInitialize }: ReadyInputs) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another target loads its images again
  const waits = useMemo(
    () => ({
      backdrop: waitFor(image),
      picture: waitFor(image),
      avatar: waitFor(avatar),
    }),
    [target, image, avatar],
  );
  useEffect(() => {
    const all = Object.values(waits);
    onStartInitialize?.(Promise.all(all.map(({ promise }) => promise)));
    const timer = setTimeout(() => {
      for (const { resolve } of all) resolve();
    }, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [waits, onStartInitialize]);
  const endingOf = ({ resolve }: Deferred<void>) => ({ onLoad: () => resolve(), onError: () => resolve() });
  return {
    backdrop: endingOf(waits.backdrop),
    picture: endingOf(waits.picture),
    avatar: endingOf(waits.avatar),
  };
};
