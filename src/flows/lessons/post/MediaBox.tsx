import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { Colors } from '@/components/look/Colors';
import type { VideoSize } from '@/components/playback/VideoProps';

type MediaBoxProps = PropsWithChildren<{ shape?: VideoSize }>;

const Fitted = ({ shape, children }: MediaBoxProps) => {
  const room = useParentLayout();
  const scale = shape && room && Math.min(room.width / shape.width, room.height / shape.height);
  const size =
    shape && scale && Number.isFinite(scale)
      ? { width: shape.width * scale, height: shape.height * scale }
      : styles.whole;
  return <View style={[styles.box, size]}>{children}</View>;
};

/** Fills the free space of the card. With the `shape` of a video, keeps its aspect ratio. */
export const MediaBox = (props: MediaBoxProps) => (
  <LayoutMeasurer style={styles.room}>
    <Fitted {...props} />
  </LayoutMeasurer>
);

export const Cover = ({ uri }: { uri: string }) => (
  <KesImage uri={uri} resizeMode="cover" style={StyleSheet.absoluteFill} />
);

const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center' },
  box: { position: 'absolute', borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.Black },
  whole: { width: '100%', height: '100%' },
});
