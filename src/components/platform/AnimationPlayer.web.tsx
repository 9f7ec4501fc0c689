import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

/** Plays an animation once. */
export const AnimationPlayer = ({ source, onFinish, style }: AnimationPlayerProps) => {
  const frame = useRef<View>(null);
  const finish = usePersistFn(onFinish);
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;
    const play = async () => {
      const lottie = await loadPlayer();
      const container: unknown = frame.current;
      if (isGone || !(container instanceof Element)) return;
      const player = lottie.loadAnimation({
        container,
        // The player modifies the data that it plays, so it gets a copy.
        animationData: structuredClone(source),
        loop: false,
        autoplay: true,
        rendererSettings: { preserveAspectRatio: 'xMidYMid meet' },
      });
      // On wide pages, shapes that fly in would otherwise be cut off at the edges of the portrait-format animation.
      container.querySelector('svg > g')?.removeAttribute('clip-path');
      player.addEventListener('complete', finish);
      player.addEventListener('data_failed', finish);
      stop = () => player.destroy();
    };
    play().catch((failure) => {
      captureException(failure);
      finish();
    });
    return () => {
      isGone = true;
      stop?.();
    };
  }, [source, finish]);
  return <View ref={frame} style={style} />;
};
