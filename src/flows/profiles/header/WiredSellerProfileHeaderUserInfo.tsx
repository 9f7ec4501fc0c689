import { View } from 'react-native';
import { useLiveShowOrAvailableUpcomingShow } from '@/appComponents/avatars/useLiveShowOrAvailableUpcomingShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { formatUserJoinDate } from '@/domain/dates/formatUserJoinDate';
import { isCreatorProfile } from '@/domain/profile/isCreatorProfile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { Store } from '@/domain/show/Store';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { CategoriesLine } from './CategoriesLine';
import { ProfileHeaderUserInfo, type ProfileHeaderUserInfoProps } from './ProfileHeaderUserInfo';
import { ProfileStats } from './ProfileStats';
import { ProfileStoreInfo } from './ProfileStoreInfo';

export interface UserInfoProps extends ProfileHeaderUserInfoProps {
  store?: Store | null;
  isBlocked: boolean;
}

/** A seller's statistics. Blocked sellers, and those with few sales, show their name and joining date instead. */
export const WiredSellerProfileHeaderUserInfo = ({
  profile,
  store,
  isBlocked,
  style,
  ...avatar
}: UserInfoProps) => {
  const { rpx } = useResponsiveContext();
  const { storeStatsInfo, hideStoreStats, showHoursLiveStat } = useProfileContext();
  const availableShow = useLiveShowOrAvailableUpcomingShow(profile.id);
  const isCreator = isCreatorProfile(profile);
  const { username, createdAt } = profile;
  const {
    followerCnt = '--',
    followingCnt = '--',
    hoursViewed = '--',
    productsSold = '--',
  } = storeStatsInfo ?? {};
  return (
    <View style={[{ gap: rpx(18) }, style]}>
      <ProfileHeaderUserInfo profile={profile} availableShow={availableShow} {...avatar}>
        {isBlocked || hideStoreStats ? (
          <>
            {username && (
              <Typography.Title level={4} bold numberOfLines={1}>
                {isBlocked ? `@${username}` : screenNameOrNicknameWithInitial(profile)}
              </Typography.Title>
            )}
            {createdAt && (
              <Typography.Label opacity={0.7}>
                {`${isBlocked ? 'User since' : 'Zezozoredaz seller since'} ${formatUserJoinDate(createdAt.toDate())}`}
              </Typography.Label>
            )}
            {!isBlocked && <CategoriesLine profile={profile} />}
          </>
        ) : (
          <ProfileStats
            items={[
              { title: 'Followers', detail: followerCnt },
              { title: 'Following', detail: followingCnt, hidden: !isCreator },
              { title: 'Hours Live', detail: hoursViewed, hidden: !showHoursLiveStat },
              { title: 'Items Sold', detail: productsSold, hidden: isCreator },
            ]}
          />
        )}
      </ProfileHeaderUserInfo>
      {!isBlocked && <ProfileStoreInfo profile={profile} store={store} hideNameCategories={hideStoreStats} />}
    </View>
  );
};
