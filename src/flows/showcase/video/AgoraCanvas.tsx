import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ChannelToken } from '@/api/models/shows';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { SlotContent } from '@/components/layout/Slot';
import {
  LikingBoltSettingCell,
  PurchaseAnimationsSettingCell,
} from '@/flows/showcase/viewerSettings/ShowSwitchCells';
import { flipCamera } from '@/services/video/flipCamera';
import { useAgoraEngine } from '@/services/video/useAgoraEngine';
import { useHandleFlipCameraSignal } from '@/services/video/useHandleFlipCameraSignal';
import { useHandleLoopbackAudioMixing } from '@/services/video/useHandleLoopbackAudioMixing';
import { useHandleMute } from '@/services/video/useHandleMute';
import { useJoinChannel } from '@/services/video/useJoinChannel';
import { usePublishIsStreamingPoorQuality } from '@/services/video/usePublishIsStreamingPoorQuality';
import { useRenderCamaraInRtcLocalView } from '@/services/video/useRenderCamaraInRtcLocalView';
import { useStreamerAgoraUids } from '@/services/video/useStreamerAgoraUids';
import { broadcastSettingsKey } from './broadcastSettingsKey';
import { AINoiseSettings, AutoFaceFocusSettings, ZoomSettings } from './engineSettings';
import { StreamerView } from './StreamerView';
import { useGiveUpFilming } from './useGiveUpFilming';

interface AgoraCanvasProps {
  token: ChannelToken;
  muted: boolean;
  primaryStreamerDeviceId: string;
  isPrimaryStreamer: boolean;
  /** Missing while the show has one streamer. */
  secondaryStreamerDeviceId: string | undefined;
  isSecondaryStreamer: boolean;
  /** Nobody sends anything until the host goes on. */
  isPaused: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The show's live video, sent from here or watched. */
export const AgoraCanvas = ({
  token,
  muted,
  primaryStreamerDeviceId,
  isPrimaryStreamer,
  secondaryStreamerDeviceId,
  isSecondaryStreamer,
  isPaused,
  style,
}: AgoraCanvasProps) => {
  const { loopbackAudioMixing$, localStreamingPoorQuality$, pipCanvasRef } = useShowCaseContext();
  const engine = useAgoraEngine();
  const isStreaming = isPrimaryStreamer || isSecondaryStreamer;
  const sending = isStreaming && !isPaused ? engine : undefined;
  const watching = isStreaming ? undefined : engine;
  useJoinChannel(engine, token);
  useHandleMute(engine, muted);
  useHandleFlipCameraSignal(sending, flipCamera);
  useHandleLoopbackAudioMixing(watching, loopbackAudioMixing$);
  usePublishIsStreamingPoorQuality(engine, localStreamingPoorQuality$);
  const { primaryStreamerAgoraUid, secondaryStreamerAgoraUid } = useStreamerAgoraUids(
    engine,
    primaryStreamerDeviceId,
    secondaryStreamerDeviceId,
  );
  const isSentElsewhere = isPrimaryStreamer && primaryStreamerAgoraUid !== undefined;
  useRenderCamaraInRtcLocalView(sending, muted, useGiveUpFilming({ isPrimaryStreamer, isSentElsewhere }));

  if (!engine) return null;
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
      {/* The slot is the whole app's, and another show may play beneath this one. */}
      {isStreaming && (
        <SlotContent name={broadcastSettingsKey}>
          <AINoiseSettings engine={engine} />
          <AutoFaceFocusSettings engine={engine} />
          <ZoomSettings engine={engine} />
          <PurchaseAnimationsSettingCell />
          <LikingBoltSettingCell />
        </SlotContent>
      )}
    </View>
  );
};
