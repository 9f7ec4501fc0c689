import { type Ref, Suspense, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShowCaseAnimationsHandle } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { lazy } from '@/components/navigation/lazy';
import type { PlayingAnimationProps } from './PlayingAnimation';

const PlayingAnimation = withErrorBoundary(lazy(() => import('./PlayingAnimation')));

interface Entry extends Pick<PlayingAnimationProps, 'animation' | 'sound'> {
  id: number;
}

/** A layer over the whole show, on which celebrations play, the latest on top. */
export const ShowCaseAnimationsComponent = ({ ref }: { ref?: Ref<ShowCaseAnimationsHandle> }) => {
  const [playing, setPlaying] = useState<Entry[]>([]);
  useImperativeHandle(
    ref,
    () => ({
      play: async (request, soundName) => {
        const id = Math.random();
        const [animation, sound] = await Promise.all([
          import('./prepareAnimation').then(({ prepareAnimation }) => prepareAnimation(request)),
          soundName && import('./prepareSound').then(({ prepareSound }) => prepareSound(soundName)),
        ]);
        setPlaying((entries) => [...entries, { id, animation, sound }]);
      },
    }),
    [],
  );
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Suspense>
        {playing.map(({ id, ...entry }) => (
          <PlayingAnimation
            key={id}
            {...entry}
            onFinish={() => setPlaying((entries) => entries.filter((other) => other.id !== id))}
          />
        ))}
      </Suspense>
    </View>
  );
};
