import { useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { KesImage } from '@/components/images/KesImage';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { defaultStartingBid, lowestStartingBid, startingBidProblem } from '@/domain/auction/startingBid';
import type { Listing } from '@/domain/listing/Listing';
import { showInfo } from '@/domain/show/showInfo';
import { AuctionActionButton } from '@/flows/showcase/auction/button/AuctionActionButton';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { showAlert } from '@/services/errors/showAlert';
import { AuctionOptions } from './AuctionOptions';
import { StartingBid } from './StartingBid';
import { useCountdownSeconds } from './useCountdownSeconds';
import { useStartAuction } from './useStartAuction';

/** The page on which the host sets the options of an auction, and starts it. */
const StartAuctionPreviewPage = ({ listing }: { listing: Listing }) => {
  const { sourceLiveStream } = showInfo(useCurrentShow());
  const countdownSeconds = useCountdownSeconds(sourceLiveStream !== undefined);
  const [startingPrice, setStartingPrice] = useState(() => defaultStartingBid(listing));
  const [hasTimer, setHasTimer] = useState(false);
  const [durationSeconds, setDurationSeconds] = useState(60);
  const page = useRef<ScrollView>(null);
  const { height: windowHeight } = useWindowDimensions();
  useSetIQKeyboardManager(true);
  usePageViewTracking((events) => events.sellerLiveShowAuctionConfirmActionSheetViewed());

  const lowest = lowestStartingBid(listing);
  const check = (price: number) => {
    const problem = startingBidProblem(price, lowest);
    if (problem) {
      showAlert(problem);
      setStartingPrice(lowest);
    }
    return !problem;
  };
  const { loading, onPromise: start } = useStartAuction({
    listing,
    startingPrice,
    check,
    hasTimer,
    durationSeconds,
    countdownSeconds,
  });
  const changeTimer = (isOn: boolean) => {
    setHasTimer(isOn);
    // The field for the seconds is at the end, and may be out of view.
    if (isOn) page.current?.scrollToEnd();
  };
  const confirm = () => {
    Keyboard.dismiss();
    start();
  };
  return (
    <PanelScrollViewProvider>
      <PanelScrollView ref={page} keyboardShouldPersistTaps="handled" style={styles.page}>
        <KesImage uri={listing.defaultImage} style={[styles.picture, { maxHeight: windowHeight / 4 }]} />
        <View style={styles.content}>
          <View>
            <Typography.H2 mb={12}>{listing.name}</Typography.H2>
            <Typography.Text color={Colors.Gray2}>Starting Bid</Typography.Text>
            <StartingBid price={startingPrice} onChange={setStartingPrice} />
          </View>
          <AuctionOptions
            hasTimer={hasTimer}
            onTimerChange={changeTimer}
            durationSeconds={durationSeconds}
            onDurationChange={setDurationSeconds}
          />
        </View>
      </PanelScrollView>
      <PanelBottomView style={styles.bar}>
        <AuctionActionButton
          text="Confirm"
          loading={loading}
          disabled={countdownSeconds === undefined}
          onPress={confirm}
        />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};
export default StartAuctionPreviewPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  // In the phone app, `maxHeight` would also make the picture narrower to keep the aspect ratio, hence `minWidth`.
  picture: { width: '100%', minWidth: '100%', aspectRatio: 1.4 },
  content: { padding: 20, gap: 20 },
  bar: { backgroundColor: Colors.White },
});
