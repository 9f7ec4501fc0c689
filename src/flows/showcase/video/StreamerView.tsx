import type { Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { lazy } from '@/components/navigation/lazy';
import type { PictureInPictureHandle } from '@/components/platform/TolvAgoraPictureInPictureView';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { LocalCanvas } from '@/services/video/LocalCanvas';
import type { VideoEngine } from '@/services/video/videoEngine';
import { Connecting } from './Connecting';

const PictureInPictureView = lazy(() => import('@/components/platform/TolvAgoraPictureInPictureView'));
const canLeaveRoom = featureFlags.enablePiPMode && Platform.OS === 'ios';

interface StreamerViewProps {
  engine: VideoEngine;
  /** This device is the one that sends the picture. */
  isOwn: boolean;
  /** Missing until the streamer is found in the channel. */
  uid: number | undefined;
  /** Shows "Connecting..." until the video arrives. */
  isExpected: boolean;
  /** Set for the video that can go on in picture-in-picture when the room closes. */
  pipRef?: Ref<PictureInPictureHandle>;
}

/** One streamer of a show; two share the height. */
export const StreamerView = ({ engine, isOwn, uid, isExpected, pipRef }: StreamerViewProps) => {
  const style = StyleSheet.absoluteFill;
  const picture = () => {
    if (isOwn) return <LocalCanvas style={style} />;
    if (uid === undefined) return isExpected && <Connecting style={style} />;
    if (pipRef && canLeaveRoom) return <PictureInPictureView ref={pipRef} uid={uid} style={style} />;
    return <engine.RemoteView uid={uid} style={style} />;
  };
  // A video is transparent until its first frame, and a part of the show's cover would appear after "Connecting...".
  return <View style={[styles.share, isExpected && styles.ground]}>{picture()}</View>;
};

const styles = StyleSheet.create({ share: { flex: 1 }, ground: { backgroundColor: Colors.Gray1 } });
