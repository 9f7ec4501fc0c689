import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWithLogin } from '@/appComponents/login/useWithLogin';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { ConfirmBar } from '@/components/buttons/ConfirmBar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useDraft } from '@/components/modals/useDraft';
import type { CapturedMedia } from '@/components/navigation/cameraParams';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { type ClipSource, useClipNavigation } from './ClipParamList';
import { useClipUpload } from './upload/ClipUploadProvider';
import { ClipPlayer } from './video/ClipPlayer';
import { NoVideoIllustration } from './video/NoVideoIllustration';

/** The flow's first page in browsers. The phone app opens the flow with a video from the camera. */
export const SelectVideoForClip = ({ onDone }: Pick<ClipSource, 'onDone'>) => {
  const { rpx } = useResponsiveContext();
  const app = useAppModalNavigation();
  const navigation = useClipNavigation();
  const { status } = useClipUpload();
  const [video, setVideo] = useState<CapturedMedia>();
  const videoUri = video?.uri;
  const isUnsaved = video !== undefined && !video.isFromLibrary;
  useDraft(isUnsaved && (status === undefined || status === 'failed'));
  const { onPromise: select } = useOnPromise(
    useWithLogin(() => app.push('_camera', { type: 'video', onSelected: (_uri, media) => setVideo(media) })),
  );
  return (
    <View style={styles.page}>
      {videoUri ? (
        <ClipPlayer uri={videoUri} fit="contain" playsAtOnce />
      ) : (
        <View style={[styles.empty, { gap: rpx(20) }]}>
          <NoVideoIllustration />
          <Button title="Select from computer" onPress={select} style={{ borderRadius: rpx(10) }} />
        </View>
      )}
      <ConfirmBar
        title="Next"
        disabled={!videoUri}
        onPress={() => navigation.navigate('_clipInfo', { videoUri, onDone })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
