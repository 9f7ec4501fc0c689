import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { formatUserJoinDate } from '@/domain/dates/formatUserJoinDate';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { EllipsisIcon } from '@/flows/showcase/commentMenu/icons';
import { WiredAutoDismissible } from '@/flows/showcase/commentMenu/WiredAutoDismissible';

interface UserDetailViewProps {
  profile: Profile;
  nftImageUrl?: string;
  /** True if the viewer wrote the comment. */
  isChatOwner: boolean;
  /** True if the viewer is the show's host. */
  isHost: boolean;
  followButton: ReactNode;
  onMorePress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const UserDetailView = (props: UserDetailViewProps) => {
  const { profile, nftImageUrl, isChatOwner, isHost, followButton, onMorePress, style } = props;
  const { rpx } = useResponsiveContext();
  const initials = { fontFamily: FontFamily.SemiBold, fontSize: rpx(30), lineHeight: rpx(38) };
  return (
    <View pointerEvents="box-none" style={[styles.row, { gap: rpx(10) }, style]}>
      <WiredAutoDismissible />
      <View pointerEvents="none">
        <UserOrNFTAvatar
          profile={profile}
          nftUrl={nftImageUrl}
          size={rpx(100)}
          fallback={<DefaultAvatar profile={profile} textStyle={initials} />}
        />
      </View>
      <View pointerEvents="box-none" style={styles.texts}>
        <View pointerEvents="none" style={[styles.row, { gap: rpx(10) }]}>
          <Typography.Text
            bold
            color="white"
            size={rpx(14)}
            lineHeight={rpx(22)}
            numberOfLines={1}
            style={styles.name}
          >
            {screenNameOrNicknameWithInitial(profile)}
          </Typography.Text>
          <SellerBadge profile={profile} style={styles.badge} />
        </View>
        <View pointerEvents="box-none" style={[styles.row, styles.since]}>
          <Typography.Text
            medium
            color="rgba(255, 255, 255, 0.7)"
            size={rpx(10)}
            lineHeight={rpx(18)}
            letterSpacing={rpx(-0.29)}
          >
            {`User since ${formatUserJoinDate(profile.createdAt?.toDate()) || 'days ago'}`}
          </Typography.Text>
          {isHost && !isChatOwner && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label="More"
              onPress={onMorePress}
              hitSlop={10}
              style={[styles.more, { width: rpx(40), height: rpx(22), borderRadius: rpx(11) }]}
            >
              <EllipsisIcon width={rpx(20)} height={rpx(4)} />
            </TouchableOpacity>
          )}
        </View>
        {!isChatOwner && <View style={{ marginTop: rpx(5) }}>{followButton}</View>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  name: { flexShrink: 1 },
  badge: { fontFamily: FontFamily.SemiBold, color: 'rgba(0,206,163,1)' },
  since: { justifyContent: 'space-between' },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
});
