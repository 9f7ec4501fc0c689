/*
 * Closes a show for its host with a message, the host's avatar and two ways out. The wording
 * depends on whether the host is a creator or another seller, but the buttons do the same for
 * both. "Continue" returns to the bottom of the root stack; the other button does that too and
 * then opens the orders after a delay.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigateToStorefront } from '@/appComponents/storefront/useNavigateToStorefront';
import { Button } from '@/components/buttons/Button';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/**
 * `text` and `button` must exist here and in `forSellers` alike, since the page reads both from
 * whichever object it picks.
 */
const forCreators = {
  text: 'Great show! It is a good time to follow up with customers by sending them thank you videos.',
  button: 'Check Orders',
};
/**
 * The pieces are joined without a separator, so each one but the last has to end with a space.
 */
const forSellers = {
  text: [
    'Great show! You can now fulfill your orders and start shipping. ',
    '(Your funds will be available once your orders are shipped.) ',
    "It's also a good time to follow up with customers by sending them thank you videos.",
  ].join(''),
  button: 'Process your Orders',
};

/** Delay before the orders open, in ms: the show's page must have closed by then. */
const CLOSING = 500;

/** What a host sees once the show is over. */
const LivestreamWrapPage = () => {
  const { rpx } = useResponsiveContext();
  // Undefined while there is no profile; the image then gets no address, but keeps its size.
  const avatar = useCurrentUserProfile()?.avatar;
  const { text, button } = useIsCreator() ? forCreators : forSellers;
  const rootNavigation = useRootNavigation();
  const navigateToStorefront = useNavigateToStorefront();
  usePageViewTracking((events) => events.sellerLiveShowFinishedPageViewed());

  // Uses the root navigation, not that of the show's own stack, so the whole flow above the first
  // root page is closed at once.
  const leave = () => rootNavigation.popToTop();
  // The order matters: the pages close at 0 ms, and the orders open at 500 ms. The timer is not
  // cleared on unmount, because this page is normally gone by the time it fires, and clearing it
  // would cancel the step to the orders.
  const showOrders = () => {
    leave();
    setTimeout(() => navigateToStorefront({ screen: 'orders' }), CLOSING);
  };
  return (
    <View style={styles.page}>
      <PanelScrollView contentContainerStyle={[styles.content, { gap: rpx(16), padding: rpx(24) }]}>
        <KesImage uri={avatar} style={{ width: rpx(100), height: rpx(100), borderRadius: rpx(50) }} />
        <Typography.Text role="heading" family="sequel100Black65" size={rpx(20)} lineHeight={rpx(28)}>
          That's a wrap
        </Typography.Text>
        <Typography.Paragraph align="center">{text}</Typography.Paragraph>
      </PanelScrollView>
      <PanelBottomView style={{ gap: rpx(8) }}>
        <Button title={button} whiteText backgroundColor={Colors.Gray3} onPress={showOrders} />
        <Button title="Continue" onPress={leave} />
      </PanelBottomView>
    </View>
  );
};
export default LivestreamWrapPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
