import { View } from 'react-native';
import { useBuyerStatsInfo } from '@/appComponents/storeStats/useBuyerStatsInfo';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { formatUserJoinDate } from '@/domain/dates/formatUserJoinDate';
import { ProfileBuyerInfo } from './ProfileBuyerInfo';
import { ProfileHeaderUserInfo } from './ProfileHeaderUserInfo';
import type { UserInfoProps } from './WiredSellerProfileHeaderUserInfo';

interface BuyerInfoProps extends Omit<UserInfoProps, 'isBlocked' | 'availableShow' | 'children'> {
  isBlocked?: boolean;
  showFollowInfo?: boolean;
}

export const WiredBuyerProfileHeaderUserInfo = ({
  profile,
  store: _store,
  isBlocked = false,
  showFollowInfo = true,
  style,
  ...avatar
}: BuyerInfoProps) => {
  const { rpx } = useResponsiveContext();
  const { followerCnt = 0, followingCnt = 0 } = useBuyerStatsInfo(profile.id) ?? {};
  const { username, createdAt } = profile;
  return (
    <View style={[{ gap: rpx(18) }, style]}>
      <ProfileHeaderUserInfo profile={profile} {...avatar}>
        {username && (
          <Typography.Title level={4} bold numberOfLines={1}>
            {`@${username}`}
          </Typography.Title>
        )}
        {showFollowInfo && !isBlocked && (
          <View style={{ flexDirection: 'row', gap: rpx(14) }}>
            <Typography.Label>{`Following: ${followingCnt}`}</Typography.Label>
            <Typography.Label>{`Followers: ${followerCnt}`}</Typography.Label>
          </View>
        )}
        {createdAt && (
          <Typography.Label
            opacity={0.7}
          >{`User since ${formatUserJoinDate(createdAt.toDate())}`}</Typography.Label>
        )}
      </ProfileHeaderUserInfo>
      {!isBlocked && <ProfileBuyerInfo profile={profile} />}
    </View>
  );
};
