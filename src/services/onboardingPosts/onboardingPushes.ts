import { catchError, delay, EMPTY, of, switchMap } from 'rxjs';
import { PostSort, SortOrder } from '@/api/enums/sorting';
import {
  onboardingPushPostItemFromApiItem,
  type StoreOnboardingPush,
} from '@/domain/onboardingPosts/OnboardingPushPostItem';
import { retry } from '@/services/async/retry';
import { usePersistFn } from '@/services/async/usePersistFn';
import { cloud, collectionDataWithId, docDataWithId, snapshotToDataWithId } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useObservable } from '@/services/observables/useObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const pushesOf = (storeId: string) =>
  cloud.firestore().collection('stores').doc(storeId).collection<StoreOnboardingPush>('onboardingPushes');

const onboardingPushes$ = (storeId: string) =>
  collectionDataWithId(pushesOf(storeId).where('viewed', '==', false).where('disabled', '==', false));

export const myOnboardingPush$ = (storeId: string | undefined, postId: string) =>
  storeId ? docDataWithId(pushesOf(storeId).doc(postId)) : of(undefined);

/** Reads the post's own document: only that has the body of an article. */
export const getOnboardingPushPost = async (postId: string) => {
  const posts = cloud.firestore().collection<{ embedCode?: string }>('onboardingPushes');
  const post = await posts.doc(postId).get({ source: 'server' });
  if (!post.exists) throw new Error('post not found');
  return snapshotToDataWithId(post);
};

/**
 * Returns a function that finds posts by id, the earliest first. It resolves to an empty list if the search keeps
 * failing.
 */
export const useSearchOnboardingPushesPostItems = () => {
  const { searchService } = useServiceFactory();
  return usePersistFn(async (id: string[]) => {
    const params = { id, pageNo: 1, pageSize: id.length, order: SortOrder.Asc, sortBy: PostSort.StartTime };
    try {
      const { data } = await retry(() => searchService.searchApiControllerGetOnboardingPushes(params), 5);
      return data.rows.map(onboardingPushPostItemFromApiItem);
    } catch (failure) {
      onErrorIgnore(failure);
      return [];
    }
  });
};

/** The posts that a store hasn't seen yet. Suspends until the first list has arrived. */
export const useOnboardingPushes = (storeId: string) => {
  const search = useSearchOnboardingPushesPostItems();
  return useObservable(
    () =>
      onboardingPushes$(storeId).pipe(
        catchError(() => EMPTY),
        delay(1000),
        switchMap((open) => (open.length ? search(open.map(({ id }) => id)) : of([]))),
      ),
    `continuous-onboarding:${storeId}:posts`,
  );
};
