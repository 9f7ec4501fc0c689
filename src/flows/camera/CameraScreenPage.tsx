import { PortalHost, PortalProvider } from '@gorhom/portal';
import { BlurView } from 'expo-blur';
import { isDevice } from 'expo-device';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/components/images/Image';
import type { CameraRouteParams } from '@/components/navigation/cameraParams';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useFilmingPage } from '@/services/media/afterFilming';
import { isBroadcastingInAgora } from '@/services/video/isBroadcastingInAgora';
import { AgoraCameraView } from './components/AgoraCameraView';
import { CameraViewAskPermissionFirst } from './components/CameraView/CameraViewAskPermissionFirst';
import { CAPTURE_BUTTON_SIZE } from './components/CaptureButton';
import { LibraryButton } from './components/LibraryButton';
import { ROUND_BUTTON_SIZE } from './components/RoundButton';
import { SHUTTER_SLOT, SWITCH_SLOT, WAITING_SLOT } from './components/slots';
import { useReturnCapture } from './useReturnCapture';

/** Gets one photo or video from the user: from the camera, the running broadcast or the library. */
const CameraScreenPage = ({ type = 'photo', ...params }: CameraRouteParams) => {
  const { bottom } = useSafeAreaInsets();
  const [isBroadcasting] = useState(isBroadcastingInAgora);
  const returnCapture = useReturnCapture(params);
  useFilmingPage();
  useStatusBarStyle('light');
  usePageViewTracking((events) => {
    params.onPageViewed?.(events, 'camera');
  });
  return (
    // Each camera page has its own portal hosts: an earlier page that is still sliding out would remove shared ones.
    <PortalProvider shouldAddRootHost={false}>
      <View style={styles.page}>
        {!isDevice && (
          <Image source={require('@assets/camera/simulatorScene.webp')} style={StyleSheet.absoluteFill} />
        )}
        {isBroadcasting ? (
          <AgoraCameraView onComplete={returnCapture} />
        ) : (
          <CameraViewAskPermissionFirst type={type} onComplete={returnCapture} />
        )}
        <BlurView intensity={100} tint="dark" style={[styles.bar, { paddingBottom: bottom + 10 }]}>
          <View style={styles.buttons}>
            <LibraryButton type={type} onSelected={returnCapture} />
            <View style={styles.shutter}>
              <PortalHost name={SHUTTER_SLOT} />
            </View>
            <View style={styles.switch}>
              <PortalHost name={SWITCH_SLOT} />
            </View>
          </View>
        </BlurView>
        <PortalHost name={WAITING_SLOT} />
      </View>
    </PortalProvider>
  );
};

export default CameraScreenPage;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', paddingTop: 10 },
  buttons: {
    width: '100%',
    maxWidth: 480,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 32,
  },
  shutter: { width: CAPTURE_BUTTON_SIZE, height: CAPTURE_BUTTON_SIZE },
  switch: { width: ROUND_BUTTON_SIZE, height: ROUND_BUTTON_SIZE },
});
