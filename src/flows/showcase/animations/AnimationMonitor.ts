import { useEffect } from 'react';
import { Platform } from 'react-native';
import { filter, map, merge, type Observable, throttleTime } from 'rxjs';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import type { ShowAnimationRequest } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { Profile } from '@/domain/profile/Profile';
import { clientNow, cloud, collectionDataWithId } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

interface Gift {
  fromUser: Profile;
  toUser: Profile;
}
interface FirstPurchase {
  listing?: { defaultImage?: string; name?: string };
  seller: Pick<Profile, 'avatar' | 'storeFrontName'>;
  buyer: Profile;
}

const ONE_PER = 2000;

const giftOf = ({ fromUser, toUser }: Gift): ShowAnimationRequest => ({ type: 'gift', fromUser, toUser });
const firstPurchaseOf = ({ listing, seller, buyer }: FirstPurchase): ShowAnimationRequest => ({
  type: 'firstTimePurchase',
  listing: listing ?? { defaultImage: seller.avatar, name: seller.storeFrontName },
  profile: buyer,
});

/** Lets the first request through immediately, and of those that follow within `ONE_PER` ms only the last. */
const paced = (requests$: Observable<ShowAnimationRequest>) =>
  requests$.pipe(throttleTime(ONE_PER, undefined, { leading: true, trailing: true }));

const watch = (liveStreamId: string) => {
  const latestIn = <Data>(collection: string, isFirstPurchase?: boolean) => {
    const all = cloud
      .firestore()
      .collection<Data>('liveStreams')
      .doc(liveStreamId)
      .collection<Data>(collection);
    const wanted = isFirstPurchase ? all.where('isFirstPurchaseFromSeller', '==', true) : all;
    const latest = wanted.where('createdAt', '>', clientNow()).orderBy('createdAt', 'desc').limit(1);
    return collectionDataWithId(latest).pipe(
      map(([newest]) => newest),
      filter((newest) => newest !== undefined),
    );
  };
  const gifts$ = paced(latestIn<Gift>('gifts').pipe(map(giftOf)));
  if (Platform.OS !== 'ios') return gifts$;
  return merge(gifts$, paced(latestIn<FirstPurchase>('purchases', true).pipe(map(firstPurchaseOf))));
};

/** Plays an animation for new gifts in a live show, and on iOS also for first purchases from its seller. */
export const AnimationMonitor = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { animationsRef } = useShowCaseContext();
  useEffect(() => {
    const watching = watch(liveStreamId).subscribe({
      next: (request) => void animationsRef.current?.play(request, 'ding').catch(onErrorIgnore),
      error: onErrorIgnore,
    });
    return () => watching.unsubscribe();
  }, [liveStreamId, animationsRef]);
  return null;
};
