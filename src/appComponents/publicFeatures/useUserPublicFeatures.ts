import { useEffect } from 'react';
import { BehaviorSubject, distinctUntilChanged, switchMap } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { useObservableInput } from '@/services/observables/useObservableInput';
import { useStableRef } from '@/services/observables/useStableRef';
import { services } from '@/services/registry/services';
import { memoryTtlCache } from '@/services/storage/memoryTtlCache';
import { kDefaultUserPublicFeatures, type UserPublicFeatures } from './kDefaultUserPublicFeatures';

const FRESH_FOR = 60_000;

const fetchFeatures = async (userId: string, key: string): Promise<UserPublicFeatures> => {
  const kept = memoryTtlCache.get<UserPublicFeatures>(key);
  if (kept) return kept;
  try {
    const features = await services.userService.userApiControllerGetPublicFeatures({ userId });
    memoryTtlCache.put(key, features, FRESH_FOR);
    return features;
  } catch (failure) {
    // biome-ignore lint/suspicious/noConsole: the page goes on with the defaults
    console.error(failure);
    return kDefaultUserPublicFeatures;
  }
};

/** A seller's public features. Suspends until they have loaded; each new caller refreshes them if they are outdated. */
export const useUserPublicFeatures = (userId: string) => {
  const key = `user:${userId}:features.invalidate`;
  const refresh$ = useObservableInput(0, key);
  const features = useObservable(
    refresh$.pipe(
      switchMap(() => fetchFeatures(userId, key)),
      distinctUntilChanged((last, next) => JSON.stringify(last) === JSON.stringify(next)),
    ),
    key,
  );
  const features$ = useStableRef(() => new BehaviorSubject(features));
  useEffect(() => refresh$.next(refresh$.value + 1), [refresh$]);
  useEffect(() => {
    if (features$.value !== features) features$.next(features);
  }, [features$, features]);
  return { features$, features };
};
