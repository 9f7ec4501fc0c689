import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Withdraws the invitation and leaves the calling page. */
export const useEndCall = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { livestreamsService } = useServiceFactory();
  const navigation = useShowCaseActionScreensNavigation();
  const finish = useFinishPurchaseFlow();
  return async () => {
    await livestreamsService.liveStreamApiControllerEndTwoWayStream({ liveStreamId }).catch(onErrorAlert);
    // After a random draw, or when opened from a comment, the sheet has no page beneath this one.
    if (navigation.canGoBack()) navigation.goBack();
    else finish();
  };
};
