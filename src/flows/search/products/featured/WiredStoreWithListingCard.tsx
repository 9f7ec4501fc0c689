import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { distinctUntilChanged, map, switchMap } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useObservable } from '@/services/observables/useObservable';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { sellerLiveStreamObservable } from '@/services/shows/sellerLiveStreamObservable';
import { sellerNextUpcomingShowNotOverTime } from '@/services/shows/sellerNextUpcomingShowNotOverTime';
import { storeQuery$ } from '@/services/shows/storeQuery$';
import { getRecommendedListingsProp } from './getRecommendedListingsProp';
import { Loading } from './Loading';
import { StoreWithListingCard } from './StoreWithListingCard';

interface WiredStoreWithListingCardProps {
  sellerId: string;
  /** Where the follow button is shown, for the analytics. */
  followScene: string;
  width: number;
  style?: StyleProp<ViewStyle>;
}

const key = (name: string, sellerId: string) => `WiredStoreWithListingCard-${name}-${sellerId}`;

/** Loads everything in parallel. Null means "not loaded yet", undefined means "there is none". */
const useStoreCard = (sellerId: string) => {
  const services = useServiceFactory();
  const profile = useObservable(userProfile$(sellerId), key('seller', sellerId), null);
  const store = useObservable(storeQuery$(sellerId), `store-of-seller-${sellerId}`, null);
  const liveStream = useObservable(
    () => sellerLiveStreamObservable(sellerId),
    key('live-stream-from-seller', sellerId),
    null,
  );
  const upcomingShow = useObservable(
    () => sellerNextUpcomingShowNotOverTime(sellerId).pipe(map((next) => next ?? undefined)),
    key('next-upcoming-show-not-overtime-from-seller', sellerId),
    null,
  );
  const listings = useObservable(
    () =>
      sellerLiveStreamObservable(sellerId).pipe(
        distinctUntilChanged((last, next) => last?.id === next?.id),
        switchMap((live) => getRecommendedListingsProp(sellerId, live, services)),
      ),
    key('for-seller', sellerId),
    null,
  );
  const show = useMemo(() => {
    if (liveStream) return CurrentShow.LiveShow.create(liveStream);
    return upcomingShow ? CurrentShow.UpcomingShow.create(upcomingShow) : undefined;
  }, [liveStream, upcomingShow]);
  const isComplete = profile && store && listings && liveStream !== null && upcomingShow !== null;
  return isComplete ? { profile, store, listings, show } : null;
};

export const WiredStoreWithListingCard = ({ sellerId, ...card }: WiredStoreWithListingCardProps) => {
  const content = useStoreCard(sellerId);
  return content ? <StoreWithListingCard {...card} {...content} /> : <Loading width={card.width} />;
};
