import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import { ShareButton } from '@/appComponents/sharing/ShareButton';
import { useShare } from '@/appComponents/sharing/useShare';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { Store } from '@/domain/show/Store';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

interface ViewStoreInfoProps {
  profile?: Profile;
  store?: Store;
  /** Where the follow button is shown, for the analytics. */
  scene: string;
  avatarSize?: number;
  userInterfaceStyle?: 'light' | 'dark';
  style?: StyleProp<ViewStyle>;
}

/** A store's seller, with buttons to follow and to share. */
export const ViewStoreInfo = ({
  profile,
  store,
  scene,
  avatarSize,
  userInterfaceStyle = 'light',
  style,
}: ViewStoreInfoProps) => {
  const { rpx } = useResponsiveContext();
  const me = useCurrentUserId();
  const share = useShare();
  const isDark = userInterfaceStyle === 'dark';
  const shareStore = () =>
    profile &&
    share({
      target: { type: 'profile', profile, store },
      onPageViewed: (events) => {
        if (!isSeller(profile)) return false;
        events.sellerProfileShareActionSheetViewed();
        return true;
      },
    });
  return (
    <View style={[styles.row, { height: rpx(90), padding: rpx(10) }, style]}>
      <WiredAvatar
        avatar={profile?.avatar}
        size={avatarSize ?? rpx(70)}
        fallback={profile && <DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(21) }} />}
      />
      <View style={[styles.middle, { paddingHorizontal: rpx(10) }]}>
        <View style={styles.row}>
          <Typography.H3 numberOfLines={1} color={isDark ? '#F3F3F4' : '#000'} style={styles.name}>
            {profile && screenNameOrNicknameWithInitial(profile)}
          </Typography.H3>
          {profile && (
            <SellerBadge
              profile={profile}
              style={{ color: Colors.Gray3, fontSize: rpx(10), marginLeft: rpx(5) }}
            />
          )}
        </View>
        {profile && profile.id !== me && (
          <WiredFollowButton user={profile} scene={scene} style={[styles.follow, { marginTop: rpx(2) }]} />
        )}
      </View>
      {store && <ShareButton share={shareStore} fill={isDark ? '#F3F3F4' : undefined} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1, justifyContent: 'center' },
  name: { flexShrink: 1 },
  follow: { alignSelf: 'flex-start' },
});
