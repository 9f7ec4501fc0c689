import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useIsRovantaEnabledForCurrentSeller } from '@/appComponents/rovanta/useIsRovantaEnabledForCurrentSeller';
import { useStoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { SellerActions } from '@/flows/ownPage/actions/SellerActions';
import { WiredInviteFriendsFloatButton } from '@/flows/ownPage/frame/InviteFriendsFloatButton';
import { OwnPageScroll } from '@/flows/ownPage/frame/OwnPageScroll';
import { MyBadges } from '@/flows/ownPage/sections/MyBadges';
import { MyFollows } from '@/flows/ownPage/sections/MyFollows';
import { MyWatchList } from '@/flows/ownPage/sections/MyWatchList';
import { StoreStat } from '@/flows/ownPage/sections/StoreStat';
import { MyShows } from '@/flows/ownPage/shows/MyShows';
import { SellerTips } from '@/flows/ownPage/tips/SellerTips';
import { useStableRef } from '@/services/observables/useStableRef';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** The seller's desk. Whoever comes back to it finds it up to date. */
const StorefrontHomeTabContent = () => {
  const userId = useCurrentUserId();
  const isFocused = useIsFocused();
  const context = useStoreFrontContext();
  const { checkNewOrder, checkRovanta } = context ?? {};
  const invitesFriends = useIsRovantaEnabledForCurrentSeller();
  const refreshSignal$ = useStableRef(() => new BehaviorSubject(0));
  useEffect(() => {
    if (!userId || !isFocused) return;
    refreshSignal$.next(refreshSignal$.value + 1);
    void checkNewOrder?.();
    void checkRovanta?.();
  }, [userId, isFocused, refreshSignal$, checkNewOrder, checkRovanta]);
  return (
    <>
      <OwnPageScroll>
        {context && <SellerTips {...context} />}
        <StoreStat />
        {userId && <SellerActions />}
        <MyShows refreshSignal$={refreshSignal$} />
        <MyWatchList />
        <MyBadges />
        <MyFollows type="followers" />
      </OwnPageScroll>
      {userId && invitesFriends && <WiredInviteFriendsFloatButton />}
    </>
  );
};
export default StorefrontHomeTabContent;
