import { BlurView } from 'expo-blur';
import type { PropsWithChildren } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PlayIcon } from '@/components/playback/playbackIcons';

type OverlayProps = PropsWithChildren<
  TouchableOpacityProps & { shade: number; width: number; height: number }
>;

/** Dims the image, and shows a button with a dark, blurred background in its centre. */
const Overlay = ({ shade, width, height, children, ...button }: OverlayProps) => (
  <View style={[StyleSheet.absoluteFill, styles.centre, { backgroundColor: `rgba(0, 0, 0, ${shade})` }]}>
    <TouchableOpacity accessibilityRole="button" hitSlop={8} {...button}>
      <BlurView
        tint="dark"
        intensity={80}
        style={[styles.centre, { width, height, borderRadius: height / 2 }]}
      >
        {children}
      </BlurView>
    </TouchableOpacity>
  </View>
);

export const VideoOverlay = ({ onPlay }: { onPlay: () => void }) => {
  const size = useResponsiveContext().rpx(44);
  return (
    <Overlay shade={0.1} width={2 * size} height={2 * size} aria-label="Play" onPress={onPlay}>
      <PlayIcon size={size} fill={Colors.White} />
    </Overlay>
  );
};

interface ReadMoreOverlayProps {
  width: number;
  loading: boolean;
  onReadMore: () => void;
}

export const ReadMoreOverlay = ({ width, loading, onReadMore }: ReadMoreOverlayProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Overlay shade={0.25} width={width} height={rpx(56)} disabled={loading} onPress={onReadMore}>
      {loading && <ActivityIndicator color={Colors.White} />}
      <Typography.Text bold color={Colors.White}>
        Read More
      </Typography.Text>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  centre: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    overflow: 'hidden',
  },
});
