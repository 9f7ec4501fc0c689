import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, Suspense } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useWithLogin } from '@/appComponents/login/useWithLogin';
import { AppIcon } from '@/components/avatars/AppIcon';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { GearIcon } from '@/components/icons/GearIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { UserIcon } from '@/flows/main/bottomTabs/UserIcon';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useIsCurrentUserAdminLogin } from '@/services/session/useIsCurrentUserAdminLogin';
import { iconOnlyScale } from './iconOnlyScale';
import { NavItem } from './NavItem';
import { TabNavItem } from './TabNavItem';
import { useDesktopLanding } from './useDesktopLanding';

type MainNavProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & {
  /** Return true to keep the tab from opening. */
  onTabPress?: (name: string, params?: object) => boolean | undefined;
};

const Logo = () => {
  const { rpx, mainNavStatus, headerHeight, safeAreaInsets } = useAppLayoutContext();
  const isExpanded = mainNavStatus === 'expanded';
  return (
    <View style={[styles.logo, { height: headerHeight, paddingTop: safeAreaInsets.top }]}>
      {isExpanded ? (
        <NewAppLogo theme="darkGreen" style={{ marginLeft: rpx(26) }} />
      ) : (
        <AppIcon size={rpx(40)} style={styles.appIcon} />
      )}
    </View>
  );
};

const ProfileItem = ({ iconOnly }: { iconOnly: boolean }) => {
  const { rpx } = useAppLayoutContext();
  const profile = useCurrentUserProfile();
  const openUserProfile = useOpenUserProfile({ profile });
  if (!profile) return null;
  return (
    <NavItem
      text="Profile"
      icon={({ color }) => <UserIcon size={rpx(18) * iconOnlyScale(iconOnly)} fill={color} />}
      iconOnly={iconOnly}
      onPress={() => openUserProfile()}
    />
  );
};

const AdminNotice = () => {
  const { rpx } = useAppLayoutContext();
  if (!useIsCurrentUserAdminLogin()) return null;
  return (
    <Typography.Text medium size={rpx(12)} color={Colors.Red} opacity={0.75}>
      {"You're currently logged in as admin on behalf of this user"}
    </Typography.Text>
  );
};

/** The column at the left of wide layouts, with the main tabs and links to pages that open over them. */
export const MainNav = memo(({ state, navigation, onTabPress }: MainNavProps) => {
  const { rpx, mainNavWidth, mainNavStatus, safeAreaInsets } = useAppLayoutContext();
  const { push } = useAppModalNavigation();
  const openSettings = useWithLogin(() => push('settings'));
  useDesktopLanding({ state, navigation });

  const iconOnly = mainNavStatus === 'collapsed';
  const openTab = (index: number) => {
    const { key, name, params } = state.routes[index] ?? {};
    if (!name) return;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (index === state.index || defaultPrevented || onTabPress?.(name, params)) return;
    navigation.navigate(name, params);
  };
  return (
    <View
      role="navigation"
      style={[styles.column, { width: mainNavWidth, paddingBottom: safeAreaInsets.bottom }]}
    >
      <Logo />
      {/* In landscape, a phone has no room for all items. */}
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.items, { paddingHorizontal: rpx(15) }]}
      >
        <View style={{ marginTop: rpx(44) }}>
          <View role="tablist">
            {state.routes.map(
              ({ key, name }, index) =>
                // The user's own page has its button in the header.
                name !== 'user' && (
                  <TabNavItem
                    key={key}
                    type={name}
                    index={index}
                    focused={index === state.index}
                    iconOnly={iconOnly}
                    onPress={openTab}
                  />
                ),
            )}
          </View>
          <NavItem
            text="Search"
            icon={({ color }) => <SearchIcon size={rpx(24) * iconOnlyScale(iconOnly)} fill={color} />}
            iconOnly={iconOnly}
            onPress={() => push('search')}
          />
          <Suspense>
            <ProfileItem iconOnly={iconOnly} />
          </Suspense>
        </View>
        <View style={styles.foot}>
          <NavItem
            text="Settings"
            icon={({ color }) => <GearIcon size={rpx(18) * iconOnlyScale(iconOnly)} fill={color} />}
            iconOnly={iconOnly}
            textStyle={{ fontFamily: FontFamily.Medium, fontSize: rpx(12) }}
            onPress={openSettings}
          />
          <Suspense>
            <AdminNotice />
          </Suspense>
        </View>
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { backgroundColor: '#000' },
  logo: { justifyContent: 'center' },
  appIcon: { alignSelf: 'center' },
  items: { flexGrow: 1 },
  foot: { marginTop: 'auto' },
});
