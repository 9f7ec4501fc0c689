import { Suspense, useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useIsRovantaEnabledForCurrentSeller } from '@/appComponents/rovanta/useIsRovantaEnabledForCurrentSeller';
import { useStoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { PageLoading } from '@/components/navigation/PageLoading';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { SellerActions } from '@/flows/ownPage/actions/SellerActions';
import { WiredInviteFriendsFloatButton } from '@/flows/ownPage/frame/InviteFriendsFloatButton';
import { OwnPageScroll } from '@/flows/ownPage/frame/OwnPageScroll';
import { MyBadges } from '@/flows/ownPage/sections/MyBadges';
import { MyFollows } from '@/flows/ownPage/sections/MyFollows';
import { MyWatchList } from '@/flows/ownPage/sections/MyWatchList';
import { StoreStat } from '@/flows/ownPage/sections/StoreStat';
import { MyShows } from '@/flows/ownPage/shows/MyShows';
import { SellerTips } from '@/flows/ownPage/tips/SellerTips';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** The seller's overview. Refreshes whenever the seller comes back to it. */
const StorefrontHomeTabContent = () => {
  const userId = useCurrentUserId();
  const context = useStoreFrontContext();
  const { checkNewOrder, checkRovanta } = context ?? {};
  const invitesFriends = useIsRovantaEnabledForCurrentSeller();
  const refreshSignal$ = useStableRef(() => new BehaviorSubject(0));
  const refresh = usePersistFn(() => {
    if (!userId) return;
    refreshSignal$.next(refreshSignal$.value + 1);
    void checkNewOrder?.();
    void checkRovanta?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: refreshes again for another user
  useEffect(refresh, [refresh, userId]);
  useOnPageReturn(refresh);
  return (
    <>
      <OwnPageScroll>
        {context && <SellerTips {...context} />}
        <StoreStat />
        {userId && <SellerActions />}
        <MyShows refreshSignal$={refreshSignal$} />
        <Suspense fallback={<PageLoading />}>
          <MyWatchList />
          <MyBadges />
          <MyFollows type="followers" />
        </Suspense>
      </OwnPageScroll>
      {userId && invitesFriends && <WiredInviteFriendsFloatButton />}
    </>
  );
};
export default StorefrontHomeTabContent;
