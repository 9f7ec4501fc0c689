import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useStreamerAgoraUids } from '@/services/video/useStreamerAgoraUids';
import type { VideoEngine } from '@/services/video/videoEngine';
import { StreamerView } from './StreamerView';

export interface StreamersProps {
  primaryStreamerDeviceId: string;
  isPrimaryStreamer: boolean;
  /** Missing while the show has one streamer. */
  secondaryStreamerDeviceId: string | undefined;
  isSecondaryStreamer: boolean;
  /** While paused, nobody sends video. */
  isPaused: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The videos of a show's host and, in a call, of the guest below. */
export const Streamers = ({
  engine,
  primaryStreamerDeviceId,
  isPrimaryStreamer,
  secondaryStreamerDeviceId,
  isSecondaryStreamer,
  isPaused,
  style,
}: StreamersProps & { engine: VideoEngine }) => {
  const { pipCanvasRef } = useShowCaseContext();
  const { primaryStreamerAgoraUid, secondaryStreamerAgoraUid } = useStreamerAgoraUids(
    engine,
    primaryStreamerDeviceId,
    secondaryStreamerDeviceId,
  );
  const isTwoWay = secondaryStreamerDeviceId !== undefined;
  return (
    <View style={style}>
      <StreamerView
        engine={engine}
        isOwn={isPrimaryStreamer}
        uid={primaryStreamerAgoraUid}
        isExpected={isTwoWay && !isPaused}
        pipRef={pipCanvasRef}
      />
      {isTwoWay && (
        <StreamerView
          engine={engine}
          isOwn={isSecondaryStreamer}
          uid={secondaryStreamerAgoraUid}
          isExpected={!isPaused}
        />
      )}
    </View>
  );
};
