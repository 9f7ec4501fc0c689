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
import { usePrimaryStreamerAgoraUid } from '@/services/video/useStreamerAgoraUids';
import { broadcastSettingsKey } from './broadcastSettingsKey';
import { AINoiseSettings, AutoFaceFocusSettings, ZoomSettings } from './engineSettings';
import { Streamers, type StreamersProps } from './Streamers';
import { useHandleCameraFailure } from './useHandleCameraFailure';
import { useIsOutOfSight } from './useIsOutOfSight';

interface AgoraCanvasProps extends StreamersProps {
  token: ChannelToken;
  muted: boolean;
}

/** The show's live video, sent from here or watched. */
export const AgoraCanvas = ({ token, muted, ...streamers }: AgoraCanvasProps) => {
  const { primaryStreamerDeviceId, isPrimaryStreamer, secondaryStreamerDeviceId = '' } = streamers;
  const { isSecondaryStreamer, isPaused } = streamers;
  const { loopbackAudioMixing$, localStreamingPoorQuality$ } = useShowCaseContext();
  const engine = useAgoraEngine();
  const isStreaming = isPrimaryStreamer || isSecondaryStreamer;
  const ownDeviceId = isPrimaryStreamer ? primaryStreamerDeviceId : secondaryStreamerDeviceId;
  const isSentElsewhere = usePrimaryStreamerAgoraUid(engine, ownDeviceId) !== undefined && isStreaming;
  // If another window of this device broadcasts too, this one stops while it is in the background. Otherwise a guest
  // would be heard through it, although the window in front shows the microphone as off.
  const isOutOfSight = useIsOutOfSight(isPaused || isSentElsewhere);
  const sending = isStreaming && !isPaused && !isOutOfSight ? engine : undefined;
  const watching = isStreaming ? undefined : engine;
  useJoinChannel(engine, token);
  useHandleMute(engine, muted);
  useHandleFlipCameraSignal(sending, flipCamera);
  useHandleLoopbackAudioMixing(watching, loopbackAudioMixing$);
  usePublishIsStreamingPoorQuality(engine, localStreamingPoorQuality$);
  useRenderCamaraInRtcLocalView(
    sending,
    muted,
    useHandleCameraFailure({ isPrimaryStreamer, isSentElsewhere }),
  );

  if (!engine) return null;
  return (
    <>
      <Streamers {...streamers} engine={engine} />
      {/* Only the show that this window broadcasts fills this slot. The app has only one, and another show may be
          playing beneath. */}
      {isStreaming && (
        <SlotContent name={broadcastSettingsKey}>
          <AINoiseSettings engine={engine} />
          <AutoFaceFocusSettings engine={engine} />
          <ZoomSettings engine={engine} />
          <PurchaseAnimationsSettingCell />
          <LikingBoltSettingCell />
        </SlotContent>
      )}
    </>
  );
};
