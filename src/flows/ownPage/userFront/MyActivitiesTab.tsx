import { Suspense } from 'react';
import { PageLoading } from '@/components/navigation/PageLoading';
import { wrapNavigatorTab } from '@/components/navigation/wrapNavigatorTab';
import { WiredInviteFriendsFloatButton } from '@/flows/ownPage/frame/InviteFriendsFloatButton';
import { OwnPageScroll } from '@/flows/ownPage/frame/OwnPageScroll';
import { ownTabOptions } from '@/flows/ownPage/frame/ownTabOptions';
import { MyBadges } from '@/flows/ownPage/sections/MyBadges';
import { MyFollows } from '@/flows/ownPage/sections/MyFollows';
import { MyWatchList } from '@/flows/ownPage/sections/MyWatchList';
import { StoreStat } from '@/flows/ownPage/sections/StoreStat';
import { BuyerTips } from '@/flows/ownPage/tips/BuyerTips';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const MyActivities = () => {
  const userId = useCurrentUserId();
  return (
    <>
      <OwnPageScroll>
        {userId && <BuyerTips />}
        <StoreStat />
        <Suspense fallback={<PageLoading />}>
          <MyWatchList />
          <MyBadges />
          <MyFollows type="followings" />
          <MyFollows type="followers" />
        </Suspense>
      </OwnPageScroll>
      {userId && <WiredInviteFriendsFloatButton />}
    </>
  );
};

export const MyActivitiesTab = wrapNavigatorTab(MyActivities, ownTabOptions('My Activity'));
