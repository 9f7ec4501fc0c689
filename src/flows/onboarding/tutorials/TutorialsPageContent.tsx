import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { Video } from '@/components/playback/Video';
import type { PlaybackState, VideoHandle } from '@/components/playback/VideoProps';
import { appFileUrl } from '@/domain/appFileUrl';

const kTutorialVideos = { gifting: appFileUrl('gift_tutorial.mp4') };

interface TutorialProps {
  video: keyof typeof kTutorialVideos;
}

const Tutorial = ({ video }: TutorialProps) => {
  const { primaryLightColor } = useTheme().colors;
  const { top } = useSafeAreaInsets();
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const player = useRef<VideoHandle>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [mayClose, setMayClose] = useState(false);
  const [muted, setMuted] = useState(false);

  // Loop the video here: a player that loops by itself never reports the end.
  const onStateChange = ({ status, duration }: PlaybackState) => {
    setIsLoading(status !== 'error' && duration === undefined);
    if (status === 'ended' || status === 'error') setMayClose(true);
    if (status === 'ended') player.current?.seek(0);
    if (status === 'paused') player.current?.play();
  };
  return (
    <View style={styles.page}>
      <Video
        ref={player}
        uri={kTutorialVideos[video]}
        shouldPlay
        muted={muted}
        fit="cover"
        onStateChange={onStateChange}
        onStartRefused={() => (muted ? setMayClose(true) : setMuted(true))}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <ActivityIndicator size="large" color={primaryLightColor} />}
      {mayClose && (
        <Center.Touchable
          accessibilityRole="button"
          aria-label="Close"
          onPress={goBack}
          style={[styles.close, { top: Math.max(30, top) }]}
        >
          <CloseIcon size={16} fill={Colors.White} />
        </Center.Touchable>
      )}
    </View>
  );
};

/** A short tutorial video. The user can close it once it has played to the end. */
const TutorialsPageContent = ({ video }: TutorialProps) => (
  <FlowFrame userInterfaceStyle="dark">
    <Tutorial video={video} />
  </FlowFrame>
);
export default TutorialsPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Black },
  close: {
    position: 'absolute',
    right: 20,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
