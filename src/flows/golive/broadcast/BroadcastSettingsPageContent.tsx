import { StyleSheet, View } from 'react-native';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Slot } from '@/components/layout/Slot';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { useGoOnAir } from '@/flows/showcase/context/useGoOnAir';
import { broadcastSettingsKey } from '@/flows/showcase/video/broadcastSettingsKey';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/**
 * The settings of the running broadcast, with a button to switch it to this device. The show's video canvas renders the
 * settings into the slot.
 */
const BroadcastSettingsPageContent = () => {
  const { id: liveStreamId, primary, secondary } = useCurrentShowAsLiveStreamDangerously();
  const device = useDeviceId();
  const { livestreamsService } = useServiceFactory();
  usePageViewTracking((events) => events.sellerLiveShowSettingsActionSheetViewed());
  const goOnAir = useGoOnAir('host');
  const { loading, onPromise: switchHere } = useOnPromise(async () => {
    // Go on air before the request: the server may switch to this device even if the response is lost.
    goOnAir();
    await livestreamsService.liveStreamApiControllerResumeLiveStream({
      liveStreamId,
      resumeLiveStreamRequest: { device },
    });
  });
  const isStreamingHere = primary.device === device;
  return (
    <PanelScrollView contentContainerStyle={styles.page}>
      <View style={styles.device} aria-live="polite">
        {isStreamingHere ? (
          <Typography.Text medium size={14} align="center" color={Colors.Gray7}>
            Currently streaming from this device
          </Typography.Text>
        ) : (
          <Button title="Switch to this device" loading={loading} onPress={switchHere} />
        )}
      </View>
      {(isStreamingHere || secondary?.device === device) && <Slot name={broadcastSettingsKey} />}
    </PanelScrollView>
  );
};
export default BroadcastSettingsPageContent;

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  device: { paddingHorizontal: 16, paddingVertical: 12 },
});
