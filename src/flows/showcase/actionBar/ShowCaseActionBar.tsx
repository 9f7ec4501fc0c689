import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { lazy } from '@/components/navigation/lazy';
import { showInfo } from '@/domain/show/showInfo';
import { WiredAuctionActionButton } from '@/flows/showcase/auction/button/WiredAuctionActionButton';
import { WiredCommentInput } from '@/flows/showcase/commentInput/WiredCommentInput';
import { useIsHostInGreenRoom } from '@/flows/showcase/greenRoom/useIsHostInGreenRoom';
import { ShowCaseCommonActionButtons } from './ShowCaseCommonActionButtons';
import { useBidButtonTurns } from './useBidButtonTurns';

/** Loaded lazily, because only hosts need it. */
const GoLiveButton = lazy(() => import('@/flows/showcase/greenRoom/WiredGoLiveButton'));

const ShowActionBar = () => {
  const { showComment } = showInfo(useCurrentShow());
  const isMobile = useIsMobileLayout();
  const { hasBidButton, underlayOpacity, input, bidButton } = useBidButtonTurns();
  const underlay = useAnimatedStyle(() => ({ opacity: underlayOpacity.value }));
  return (
    <Animated.View style={[styles.bar, underlay]}>
      {showComment && <WiredCommentInput {...input} style={!hasBidButton && styles.input} />}
      {isMobile && <ShowCaseCommonActionButtons orientation="horizontal" withBidButton={hasBidButton} />}
      {hasBidButton && (
        <View style={styles.bid}>
          <WiredAuctionActionButton {...bidButton} animateWinnerView />
        </View>
      )}
    </Animated.View>
  );
};

/** The controls at the bottom of a show. On wide layouts the round buttons are elsewhere. */
export const ShowCaseActionBar = () =>
  useIsHostInGreenRoom() ? (
    <Suspense>
      <GoLiveButton />
    </Suspense>
  ) : (
    <ShowActionBar />
  );

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  input: { flex: 1 },
  bid: { flex: 1, marginLeft: 2 },
});
