import { StyleSheet, View } from 'react-native';
import type { VideoEngine } from '@/services/video/videoEngine';
import { Connecting } from './Connecting';

interface StreamerViewProps {
  engine: VideoEngine;
  /** This device is the one that sends the picture. */
  isOwn: boolean;
  /** Missing until the streamer is found in the channel. */
  uid: number | undefined;
  /** Says that a picture is to come. */
  isExpected: boolean;
}

/** One streamer of a show; two share the height. */
export const StreamerView = ({ engine, isOwn, uid, isExpected }: StreamerViewProps) => (
  <View style={styles.share}>
    {isOwn && <engine.LocalView style={StyleSheet.absoluteFill} />}
    {!isOwn && uid !== undefined && <engine.RemoteView uid={uid} style={StyleSheet.absoluteFill} />}
    {!isOwn && uid === undefined && isExpected && <Connecting style={StyleSheet.absoluteFill} />}
  </View>
);

const styles = StyleSheet.create({ share: { flex: 1 } });
