import { Suspense, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dropShadow } from '@/components/layout/dropShadow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { lazy } from '@/components/navigation/lazy';
import { useAudioController } from '@/components/playback/useAudioController';
import { useMuteState } from '@/components/playback/useMuteState';
import { sleep } from '@/services/async/sleep';
import { type AvailableShow, availableShowId } from './AvailableShow';
import { CloseButton } from './CloseButton';
import { MuteButton } from './MuteButton';
import { type Shift, useDraggableWindow } from './useDraggableWindow';

const PreviewPlayer = lazy(() => import('./PreviewPlayer'));

export interface PreviewWindowProps {
  show: AvailableShow;
  /** The width of the area in which the window can be dragged. */
  containerWidth: number;
  /** The height to keep free at the bottom of the page. */
  bottomSpace?: number;
  /** The window's initial distance from its default position in the lower right corner. */
  start?: Shift;
  shouldPlay?: boolean;
  /** Called on a tap, to open the show. */
  onPress?: (show: AvailableShow) => void;
  onClose: () => void;
}

/** In ms. Gives the preview time to release its sound and its video channel before the next page needs them. */
const TIME_TO_LEAVE = 100;

/** The width divided by the height. */
const SHAPE = 57 / 97;

const useGeometry = (containerWidth: number, bottomSpace: number) => {
  const { rpx, dimens } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const bottom = insets.bottom + bottomSpace;
  const margin = rpx(15);
  const highest = dimens.height - 2 * margin - bottom - insets.top;
  // A phone in landscape is too low for the full size.
  const width = Math.min(rpx(148), highest * SHAPE);
  const height = Math.round(width / SHAPE);
  return {
    frame: { width, height, right: margin, bottom: margin + bottom },
    room: {
      left: containerWidth - width - 2 * margin,
      up: highest - height,
    },
  };
};

/** A draggable preview window. It is invisible until there is a picture, but its close button already works. */
export const PreviewWindow = ({
  show,
  containerWidth,
  bottomSpace = 0,
  start,
  shouldPlay = true,
  onPress,
  onClose,
}: PreviewWindowProps) => {
  const { rpx } = useResponsiveContext();
  const { frame, room } = useGeometry(containerWidth, bottomSpace);
  const sound = useAudioController();
  const [muted, setMuted] = useMuteState();
  const id = availableShowId(show);
  // An id instead of a boolean: when a live show ends, the window may go on with another video, which isn't ready yet.
  const [readyId, setReadyId] = useState<string>();
  const isReady = readyId === id;
  useEffect(() => sound?.play$.next(shouldPlay), [sound, shouldPlay]);

  const [isLeaving, setIsLeaving] = useState(false);
  const isVisible = isReady && !isLeaving;
  const open = async () => {
    if (!onPress) return;
    const isLive = show.type === 'liveShow';
    setIsLeaving(isLive);
    sound?.play$.next(false);
    await sleep(TIME_TO_LEAVE);
    // Closed only after the wait: in browsers a click follows the touch, and would otherwise open what lies beneath.
    if (isLive) onClose();
    onPress(show);
  };
  const { gesture, place, look } = useDraggableWindow({ enabled: isVisible, room, start, onTap: open });
  const layer = [styles.layer, frame, { opacity: isVisible ? 1 : 0 }, place];
  const corners = { borderRadius: rpx(6) };
  return (
    <>
      <GestureDetector gesture={gesture}>
        <Animated.View
          role="button"
          aria-label="Open preview"
          pointerEvents={isReady ? 'auto' : 'none'}
          style={[layer, corners, styles.shadow]}
        >
          <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.video, corners, look]}>
            {!isLeaving && (
              <Suspense>
                <PreviewPlayer
                  key={id}
                  show={show}
                  shouldPlay={shouldPlay}
                  muted={muted}
                  onReady={() => setReadyId(id)}
                />
              </Suspense>
            )}
          </Animated.View>
        </Animated.View>
      </GestureDetector>
      <Animated.View pointerEvents="box-none" style={[layer, styles.buttons]}>
        <View style={styles.close}>
          <CloseButton onPress={onClose} />
        </View>
        {Platform.OS === 'web' && (
          <View style={styles.mute}>
            <MuteButton muted={muted} onPress={() => setMuted(!muted)} />
          </View>
        )}
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute' },
  shadow: dropShadow(0, 4, 18, 'rgba(0, 0, 0, 0.35)'),
  video: { overflow: 'hidden', backgroundColor: 'black' },
  buttons: { zIndex: 99999 },
  close: { position: 'absolute', top: 0, right: 0 },
  mute: { position: 'absolute', right: 8, bottom: 8 },
});
