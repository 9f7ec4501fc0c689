import { PortalHost } from '@gorhom/portal';
import { memo, Suspense } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SEARCH_BAR_COMPLEMENT } from '@/appComponents/search/GlobalSearchContext';
import { useGlobalSearchContext } from '@/appComponents/search/useGlobalSearchContext';
import { SellerDashboardLink } from '@/appComponents/sellerDashboard/SellerDashboardLink';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { WiredMobileSearchBar } from '@/components/search/WiredMobileSearchBar';
import { BecomeASellerButton } from '@/flows/discovery/header/BecomeASellerButton';
import { useSellerInvitation } from '@/flows/discovery/header/useSellerInvitation';
import { WiredUserButton } from '@/flows/discovery/header/WiredUserButton';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

const WIDEST_WITH_FIELD_AT_THE_LEFT = 1024;

const SearchArea = () => {
  const { rpx, vw } = useAppLayoutContext();
  const { query$, client$ } = useGlobalSearchContext();
  const [client] = useBehaviorSubject(client$);
  const navigation = useAppModalNavigation();

  const search = () => {
    if (client) client.search();
    else if (query$.value) navigation.push('search');
  };
  const width = Math.min(rpx(400), vw * 0.33);
  const beside: ViewStyle = {
    position: 'absolute',
    left: width,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  };
  return (
    <WiredMobileSearchBar
      query$={query$}
      onSearch={search}
      style={{ width, paddingLeft: 0, paddingRight: 0 }}
      contentContainerStyle={{ height: rpx(44) }}
      searchIconColor="rgba(255, 255, 255, 0.35)"
      activeSearchIconColor={Colors.Lime}
    >
      <View style={beside}>
        <PortalHost name={SEARCH_BAR_COMPLEMENT} />
      </View>
    </WiredMobileSearchBar>
  );
};

const SellerItem = () => {
  const { navigate } = useAppModalNavigation();
  const invitation = useSellerInvitation();
  if (invitation === 'open the dashboard') return <SellerDashboardLink />;
  if (!invitation) return null;
  return <BecomeASellerButton onPress={() => navigate('becomeASeller')} />;
};

/** The band across the top of wide layouts. */
export const MainHeader = memo(() => {
  const { rpx, vw, headerHeight, mainNavWidth, safeAreaInsets } = useAppLayoutContext();
  const alignItems = vw <= WIDEST_WITH_FIELD_AT_THE_LEFT ? 'flex-start' : 'center';
  return (
    <View
      role="banner"
      style={[styles.band, { height: headerHeight, left: mainNavWidth, paddingTop: safeAreaInsets.top }]}
    >
      <View style={[styles.search, { top: safeAreaInsets.top, alignItems }]}>
        <SearchArea />
      </View>
      <View style={[styles.items, { gap: rpx(16), paddingRight: rpx(20) }]}>
        <Suspense>
          <SellerItem />
        </Suspense>
        <WiredUserButton />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    backgroundColor: '#000',
  },
  search: { position: 'absolute', left: 0, right: 0, bottom: 0, justifyContent: 'center' },
  items: { flexDirection: 'row', alignItems: 'center' },
});
