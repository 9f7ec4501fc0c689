import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { ProfileTabParamList } from '@/components/navigation/routes';
import { spreadTabs } from '@/components/navigation/spreadScreens';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { BlockedContentView } from '@/flows/profiles/page/BlockedContentView';
import { ProfilePageHeader } from '@/flows/profiles/page/ProfilePageHeader';
import { isWeb } from '@/services/environment';
import { ProfileHomeTabs } from './ProfileHomeTabs';
import { ProfileTab } from './ProfileTab';
import { useProfileHomeTabs } from './useProfileHomeTabs';

const Tabs = () => {
  const { rpx } = useResponsiveContext();
  const { userId, isSeller, store, initialTab, isBlocked } = useProfileContext();
  const { loading, tabs } = useProfileHomeTabs({
    userId,
    isSeller: isSeller && !isBlocked,
    store,
    initialTab,
  });
  if (isBlocked) return <BlockedContentView />;
  if (loading)
    return (
      <Center style={styles.rest}>
        <ActivityIndicator aria-label="Loading" />
      </Center>
    );
  const names = Object.keys(tabs) as (keyof ProfileTabParamList)[];
  if (!names.length)
    return (
      <Center style={styles.rest}>
        <Typography.Text opacity={0.7}>{"There's nothing here. "}</Typography.Text>
      </Center>
    );
  const isSingle = names.length === 1;
  return (
    <ProfileHomeTabs
      noTabBar={isSingle}
      initialTab={names.find((name) => name === initialTab) ?? names[0]}
      sceneContainerStyle={isSingle && { paddingTop: rpx(8) }}
    >
      {spreadTabs(ProfileTab.Screen, tabs)}
    </ProfileHomeTabs>
  );
};

/** A profile's first page: the header, and the tabs with the user's content. */
export const ProfileHomePageContent = memo(() => (
  <View ref={isWeb ? makeRoomForLists : undefined} style={[styles.page, isWeb && scrolling]}>
    <ProfilePageHeader />
    <View style={[styles.rest, isWeb && { minHeight: LEAST_HEIGHT }]}>
      <Tabs />
    </View>
  </View>
));

/** Minimum height of the tabs: enough for the tab bar, a search field and a row of products. */
const LEAST_HEIGHT = 320;
/** Browser windows can have little height, on a phone in landscape or when zoomed in. The header then scrolls away. */
const scrolling = { overflowY: 'auto' } as object;
/**
 * Scrolls the header away together with the list's first rows. By itself, a browser scrolls the page only after the
 * list within it has reached its end.
 */
const makeRoomForLists = (view: View | null) => {
  const page = view as unknown as HTMLElement | null;
  let before = 0;
  const follow = ({ target: list }: Event) => {
    if (!page || list === page || !(list instanceof HTMLElement)) return;
    if (list.scrollTop > before) page.scrollTop += list.scrollTop - before;
    before = list.scrollTop;
  };
  page?.addEventListener('scroll', follow, true);
};
const styles = StyleSheet.create({ page: { flex: 1 }, rest: { flex: 1 } });
