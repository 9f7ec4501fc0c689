import { Portal } from '@gorhom/portal';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { SwitchCameraActionButton } from '@/flows/showcase/actionBar/SwitchCameraActionButton';
import { useCommonActionButtonStyle } from '@/flows/showcase/actionBar/useCommonActionButtonStyle';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { FullScreenCountdownView } from './FullScreenCountdownView';
import { useStartShow } from './useStartShow';

/** The host's controls in the green room: "Go Live", and in the phone app a button to switch the camera. */
const WiredGoLiveButton = () => {
  const [isCounting, setIsCounting] = useState(false);
  const cameraStyle = useCommonActionButtonStyle('horizontal', { withBidButton: false });
  usePageViewTracking((events) => events.goLiveGreenroomPageViewed());
  const startShow = useStartShow();
  const { loading, onPromise: start } = useOnPromise(() => {
    setIsCounting(false);
    return startShow();
  });
  return (
    <View style={styles.row}>
      <Button
        title="Go Live"
        backgroundColor={Colors.White}
        loading={loading}
        onPress={() => setIsCounting(true)}
        style={styles.button}
      />
      {Platform.OS !== 'web' && <SwitchCameraActionButton style={cameraStyle} />}
      <SecondPressGuard />
      {isCounting && (
        <Portal hostName="portal">
          <FullScreenCountdownView show onComplete={start} />
        </Portal>
      )}
    </View>
  );
};

export default WiredGoLiveButton;

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1 },
});
