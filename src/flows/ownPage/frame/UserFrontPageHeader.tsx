/*
 * Draws the banner at the top of the user's own page, in a signed-in or a signed-out form. The
 * header reads the current profile, turns a guest into null, and hands any profile that remains to
 * `LoggedIn`; otherwise it shows `LoggedOut`. Both return fragments, so their children become
 * items of the header's own flex row and share its gap. The back button is positioned absolutely
 * and takes no part in that row, which is why the header adds padding on the left for it.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useLogin } from '@/appComponents/login/useLogin';
import { AppIcon } from '@/components/avatars/AppIcon';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { ThemedBackIcon } from '@/components/header/ThemedBackIcon';
import { GearIcon } from '@/components/icons/GearIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useNavBack } from '@/components/navigation/useNavBack';
import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from '@/domain/profile/Profile';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useIsCurrentUserAdminLogin } from '@/services/session/useIsCurrentUserAdminLogin';
import { formatSubTitle } from './formatSubTitle';
import { HeaderLink, HeaderLinks } from './HeaderLinks';
import { kOwnPagePadding, kOwnPageWidth } from './OwnPageScroll';
import { useOpenHowToPage } from './useOpenHowToPage';
import { useShouldShowBackButton } from './useShouldShowBackButton';

/**
 * The header passes `isSeller` down unchanged. `LoggedIn` and `Names` add a `profile` that can't
 * be null, because the header has checked it before.
 */
interface UserFrontPageHeaderProps {
  /** If true, shows the store's name instead of the username, and a button for the sellers' guide. */
  isSeller: boolean;
}

/**
 * Also what the header shows while there is no current profile at all, not just for guests.
 */
const LoggedOut = () => {
  const { rpx, isMobile } = useResponsiveContext();
  // Both handlers wrap `login` in an arrow function, so the press event isn't passed to it as an
  // argument.
  const { login } = useLogin();
  return (
    <>
      <TouchableOpacity accessibilityRole="button" aria-label="Sign in" onPress={() => login()}>
        <AppIcon size={rpx(48)} />
      </TouchableOpacity>
      {isMobile && <HeaderLink text="Login" size={16} onPress={() => login()} />}
    </>
  );
};

/**
 * This column takes the width that the avatar and the buttons leave over. Its texts are limited to
 * one line and shrink to fit, so a long name doesn't push the buttons out of the row.
 */
const Names = ({ profile, isSeller }: UserFrontPageHeaderProps & { profile: Profile }) => {
  const { rpx, isMobile } = useResponsiveContext();
  // Needed only for the e-mail address, which `formatSubTitle` falls back to if the profile gives
  // it neither a URL code nor a username.
  const privateProfile = useCurrentUserPrivateProfile();
  const isAdmin = useIsCurrentUserAdminLogin();
  // A profile without the chosen name gets an empty title rather than the other name. The subtitle
  // and the links are stacked on mobile layouts and share a row on others, where the subtitle is
  // the part that may shrink. The admin notice is left out on mobile layouts.
  return (
    <View style={styles.names}>
      <Typography.Title level={4} role="heading" bold numberOfLines={1} adjustsFontSizeToFit>
        {(isSeller ? profile.storeFrontName : profile.username) ?? ''}
      </Typography.Title>
      <View style={isMobile ? undefined : [styles.row, { gap: rpx(12) }]}>
        <Typography.Label numberOfLines={1} adjustsFontSizeToFit opacity={0.7} style={styles.shrink}>
          {formatSubTitle(profile, privateProfile)}
        </Typography.Label>
        <HeaderLinks profile={profile} />
      </View>
      {isAdmin && !isMobile && (
        <Typography.Label color={Colors.Red}>
          {"[You're currently logged in as admin on behalf of this user]"}
        </Typography.Label>
      )}
    </View>
  );
};

/**
 * As a component of its own it can be left out for buyers, while the hooks inside it still run
 * unconditionally.
 */
const HowToButton = () => {
  const { rpx } = useResponsiveContext();
  // The radius is half the height (13 of 26), which makes the ends round. Change the two together.
  const pill = { height: rpx(26), borderRadius: rpx(13), paddingHorizontal: rpx(10) };
  // `useOpenHowToPage()` runs during rendering and returns the handler; the press calls only the
  // result. As a hook it can't move into a callback.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={8}
      onPress={useOpenHowToPage()}
      style={[styles.howTo, pill]}
    >
      <Typography.Label semiBold color={Colors.Lime}>
        How To?
      </Typography.Label>
    </TouchableOpacity>
  );
};

const LoggedIn = ({ profile, isSeller }: UserFrontPageHeaderProps & { profile: Profile }) => {
  const { rpx, isMobile } = useResponsiveContext();
  const { push } = useAppModalNavigation();
  const openUserProfile = useOpenUserProfile();
  // Shared with the fallback, whose text is 0.35 of the avatar's size: 16.8 for a size of 48.
  const size = rpx(48);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="link"
        aria-label="Your profile"
        onPress={() => void openUserProfile({ profile })}
      >
        <WiredAvatar
          avatar={profile.avatar}
          size={size}
          fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: size * 0.35 }} />}
        />
      </TouchableOpacity>
      <Names profile={profile} isSeller={isSeller} />
      {/* On phone layouts a seller's two buttons move up: the links need the room beneath them. */}
      <View style={[styles.row, { gap: rpx(12) }, isSeller && isMobile && styles.top]}>
        {isSeller && <HowToButton />}
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Settings"
          hitSlop={10}
          onPress={() => push('settings')}
        >
          <GearIcon size={rpx(24)} />
        </TouchableOpacity>
      </View>
    </>
  );
};

/** Shows who is signed in, with links to the profile, the messages and the settings. */
export const UserFrontPageHeader = ({ isSeller }: UserFrontPageHeaderProps) => {
  const { rpx } = useResponsiveContext();
  const current = useCurrentUserProfile();
  // Guests see the login button, since they can still sign in to an account.
  const profile = current?.userType === ProfileUserType.guest ? null : current;
  // With a back button, `paddingLeft` overrides `paddingHorizontal` on that side only: 48 units on
  // the left, still 16 on the right. The button lies in this space, so the avatar doesn't end up
  // beneath it.
  const hasBackButton = useShouldShowBackButton();
  const goBack = useNavBack();
  return (
    <View
      role="banner"
      style={[
        styles.row,
        styles.header,
        {
          maxWidth: rpx(kOwnPageWidth),
          minHeight: rpx(72),
          gap: rpx(12),
          paddingHorizontal: rpx(kOwnPagePadding),
          paddingVertical: rpx(8),
        },
        hasBackButton && { paddingLeft: rpx(48) },
      ]}
    >
      {profile ? <LoggedIn profile={profile} isSeller={isSeller} /> : <LoggedOut />}
      {hasBackButton && (
        <TouchableOpacity accessibilityRole="button" aria-label="Back" onPress={goBack} style={styles.back}>
          <ThemedBackIcon fill="white" />
        </TouchableOpacity>
      )}
    </View>
  );
};

/**
 * `top` is an exception for one item in a `row`, which otherwise centres its items. `back` is
 * pinned to the top and the bottom of the header, so its icon stays in the middle however tall the
 * header grows.
 */
const styles = StyleSheet.create({
  top: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center' },
  header: { alignSelf: 'center', width: '100%' },
  names: { flex: 1, minWidth: 0 },
  shrink: { flexShrink: 1 },
  howTo: { justifyContent: 'center', borderWidth: 1, borderColor: Colors.Lime },
  back: { position: 'absolute', left: 0, top: 0, bottom: 0, justifyContent: 'center' },
});
