import { ActivityIndicator } from 'react-native';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Colors } from '@/components/look/Colors';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { useAuctionContext } from '@/flows/showcase/auction/context/AuctionContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { ActionItem } from './ActionItem';
import { EndShowIcon } from './icons';

/** Ending a show cancels an auction that is still running, even if somebody has bid. */
const auctionWarning = {
  message:
    'An auction is still running. To sell the item to the top bidder, finish the auction first. This action can not be undone',
};

/** Ends the show for everybody, and opens the wrap-up page for its host. */
export const EndShowAction = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { livestreamsService } = useServiceFactory();
  const { actions, skipPauseShowCallOnNext } = useShowCaseContext();
  const auctions = useAuctionContext();
  const { loading, onPromise } = useOnPromise(async () => {
    // Leaving a show that is over must not pause it.
    skipPauseShowCallOnNext.next('finishManually');
    try {
      await livestreamsService.liveStreamApiControllerFinishLiveStream({ liveStreamId });
    } catch (error) {
      skipPauseShowCallOnNext.next(undefined);
      throw error;
    }
    actions.current?.present('_liveStreamWrap');
  });
  const end = () => {
    AnalyticEvents.default.sellerEndLiveShowPopupViewed();
    const hasOpenBid =
      auctions?.auction$.value?.status === LiveStreamAuctionStatus.Ongoing && auctions.currentBid$.value;
    withConfirmation(onPromise, hasOpenBid ? auctionWarning : undefined);
  };
  return (
    <ActionItem
      destructive
      title="End Show"
      icon={loading ? <ActivityIndicator color={Colors.Red} /> : <EndShowIcon />}
      onPress={end}
    />
  );
};
