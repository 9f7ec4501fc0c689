import { ActivityIndicator } from 'react-native';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Colors } from '@/components/look/Colors';
import { useOnSelectRandomViewerFn } from '@/flows/golive/calls/useOnSelectRandomViewerFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { ActionItem } from './ActionItem';
import { CallIcon } from './icons';

export const TwoWayStreamAction = () => {
  const { id: liveStreamId, secondary } = useCurrentShowAsLiveStreamDangerously();
  const { livestreamsService } = useServiceFactory();
  const navigation = useShowCaseActionScreensNavigation();
  const onSelectRandomViewer = useOnSelectRandomViewerFn();
  const { loading, onPromise: end } = useOnPromise(() =>
    livestreamsService.liveStreamApiControllerEndTwoWayStream({ liveStreamId }),
  );
  const start = () =>
    navigation.push('_selectLiveViewer', {
      liveStreamId,
      onSubmit: (user) => navigation.push('_twoWayStreamCallingPage', { type: 'single', user }),
      onSelectRandomViewer,
      onPageViewed: (events) => events.sellerLiveShowStartCallSelectViewerActionSheetViewed(),
    });
  if (!secondary?.device) return <ActionItem title="Start a Call" icon={<CallIcon />} onPress={start} />;
  return (
    <ActionItem
      destructive
      title="End the Current Call"
      icon={loading ? <ActivityIndicator color={Colors.Red} /> : <CallIcon fill={Colors.Red} />}
      onPress={end}
    />
  );
};
