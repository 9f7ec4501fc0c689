import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AnimationPlayer } from '@/components/platform/AnimationPlayer';
import type { AnimationLayer } from './prepareAnimation';

export interface PlayingAnimationProps {
  animation: AnimationLayer[];
  sound?: string;
  onFinish: () => void;
}

/** Plays all layers at the same time. Calls `onFinish` when the last of them has ended. */
const PlayingAnimation = ({ animation, sound, onFinish }: PlayingAnimationProps) => {
  const { loopbackAudioMixing$ } = useShowCaseContext();
  const finished = useRef(0);
  useEffect(() => {
    if (sound) loopbackAudioMixing$.next(sound);
  }, [sound, loopbackAudioMixing$]);
  const finishLayer = () => {
    finished.current += 1;
    if (finished.current === animation.length) onFinish();
  };
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      {animation.map((layer, index) => (
        <AnimationPlayer
          // biome-ignore lint/suspicious/noArrayIndexKey: the layers of one animation never change places
          key={index}
          {...layer}
          onFinish={finishLayer}
          style={StyleSheet.absoluteFill}
        />
      ))}
    </View>
  );
};
export default PlayingAnimation;
