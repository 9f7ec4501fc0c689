import { Suspense } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { WiredBuyerProfileHeaderUserInfo } from './WiredBuyerProfileHeaderUserInfo';
import { type UserInfoProps, WiredSellerProfileHeaderUserInfo } from './WiredSellerProfileHeaderUserInfo';

const UserInfo = (info: UserInfoProps) => {
  const isFollowing = useCommonAPI().useIsFollowing(info.profile.id);
  const InfoOfKind = isSellerProfile(info.profile)
    ? WiredSellerProfileHeaderUserInfo
    : WiredBuyerProfileHeaderUserInfo;
  return <InfoOfKind isFollowing={isFollowing} {...info} />;
};

/** Picture and key facts of the page's user, or of the `profile` in the props. */
export const WiredProfileHeaderUserInfo = (info: Partial<Omit<UserInfoProps, 'isBlocked'>>) => {
  const { profile, store, isBlocked } = useProfileContext();
  return (
    <Suspense>
      <UserInfo profile={profile} store={store} {...info} isBlocked={isBlocked} />
    </Suspense>
  );
};
