import { useFocusEffect } from '@react-navigation/native';
import { type PropsWithChildren, useCallback, useEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { PauseIcon, PlayIcon } from '@/components/playback/playbackIcons';
import { Video } from '@/components/playback/Video';
import type { VideoProps } from '@/components/playback/VideoProps';

interface ClipPlayerProps extends PropsWithChildren, Pick<VideoProps, 'uri' | 'fit'> {
  playsAtOnce?: boolean;
}

const INDICATOR_TIME = 1000;

/** A looping video that a tap pauses and resumes. It pauses when another screen covers it. */
export const ClipPlayer = ({ uri, fit, playsAtOnce = false, children }: ClipPlayerProps) => {
  const { rpx } = useResponsiveContext();
  const { height } = useWindowDimensions();
  const [state, setState] = useState<'paused' | 'resumed' | 'playing'>(playsAtOnce ? 'playing' : 'paused');
  useEffect(() => {
    if (state !== 'resumed') return;
    const timer = setTimeout(setState, INDICATOR_TIME, 'playing');
    return () => clearTimeout(timer);
  }, [state]);
  useFocusEffect(useCallback(() => () => setState('paused'), []));

  const isPaused = state === 'paused';
  const [Icon, word] = isPaused ? [PlayIcon, 'Play'] : [PauseIcon, 'Pause'];
  return (
    <View style={[styles.area, { margin: rpx(5), borderRadius: rpx(10), maxHeight: 0.85 * height }]}>
      <Video
        uri={uri}
        fit={fit}
        shouldPlay={!isPaused}
        loop
        muted={false}
        onStartRefused={() => setState('paused')}
        style={StyleSheet.absoluteFill}
      />
      <Pressable
        accessibilityRole="button"
        aria-label={word}
        onPress={() => setState(isPaused ? 'resumed' : 'paused')}
        style={[styles.layer, state !== 'playing' && styles.dimmed]}
      >
        {state !== 'playing' && (
          <>
            <Icon size={rpx(44)} fill="white" />
            <Typography.Title level={5} color="rgba(255, 255, 255, 0.5)" mt={rpx(10)}>
              {word}
            </Typography.Title>
          </>
        )}
      </Pressable>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // The white indicator stays legible on a light video.
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
