import { StackActions } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useUserProfileHandler } from '@/appComponents/commonActions/useUserProfileHandler';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

const scene = 'following_screen';

/** Pressing the row opens a seller's show case or a buyer's profile. Pressing a seller's picture opens the profile. */
export const UserCell = memo(({ user }: { user: Profile }) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const openUserProfile = useOpenUserProfile();
  const profile = { ...user, email: kPrivateEmailPlaceholder };
  const { onPress } = useUserProfileHandler({
    profile,
    title: 'Profile',
    scene,
    handle: ({ type, params }) => navigation.dispatch(StackActions.push(type, params)),
  });
  const { avatar, username, storeFrontName } = profile;
  const sells = isSeller(profile);
  const name = screenNameOrNicknameWithInitial(profile);
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={name}
      onPress={onPress}
      style={[styles.row, { minHeight: rpx(56), paddingHorizontal: rpx(16), gap: rpx(10) }]}
    >
      <TouchableOpacity
        {...(sells
          ? { accessibilityRole: 'link', 'aria-label': `Profile of ${name}` }
          : { accessible: false, focusable: false })}
        hitSlop={8}
        style={styles.avatar}
        onPress={() => sells && openUserProfile({ profile, scene })}
      >
        <WiredAvatar
          avatar={avatar}
          size={30}
          type={storeFrontName ? 'live' : 'upcomingShow'}
          fallback={<DefaultAvatar profile={profile} />}
        />
      </TouchableOpacity>
      <View style={styles.names}>
        <Typography.Text semiBold numberOfLines={1} size={rpx(13)} lineHeight={rpx(18)}>
          {name}
          <SellerBadge
            profile={profile}
            leadingSpace
            text="Seller"
            style={{ color: Colors.Green, fontFamily: FontFamily.Bold }}
          />
        </Typography.Text>
        {!!username && (
          <Typography.Text numberOfLines={1} size={rpx(11)} lineHeight={rpx(15)} color={Colors.Gray7}>
            {`@${username}`}
          </Typography.Text>
        )}
      </View>
      <WiredFollowButton user={profile} scene="settings" hideIfAlreadyFollowed />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  /** Wide enough for a picture with a ring, so that all names are aligned. */
  avatar: { width: 32, alignItems: 'center' },
  names: { flex: 1 },
});
