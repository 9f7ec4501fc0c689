import { Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { Colors } from '@/components/look/Colors';
import { lazy } from '@/components/navigation/lazy';
import { UseHook } from '@/services/async/UseHook';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { currentUserId } from '@/services/session/currentUserId';
import { useIntroVideoPlayback } from './useIntroVideoPlayback';
import { useTrackingTransparency } from './useTrackingTransparency';

const IntroVideo = lazy(() => import('./IntroVideo'));

const playsAgain = safeMarkDevFlag(false);
const playsForEverybody = safeMarkDevFlag(false);

/** Plays the intro video over the whole app, once, for new users. Asks for the tracking permission afterwards. */
export const WiredAutoDismissIntroVideo = () => {
  const [wasSignedIn] = useState(() => currentUserId() !== undefined);
  const { played, isPlaybackFinished, onVideoPlaybackStatusChange } = useIntroVideoPlayback();
  if (played === undefined || (wasSignedIn && !playsForEverybody)) return null;
  if (played && (isPlaybackFinished || !playsAgain))
    return (
      <Suspense>
        <UseHook hook={useTrackingTransparency} />
      </Suspense>
    );
  return (
    <Animated.View entering={FadeIn.duration(500)} exiting={FadeOut.duration(500)} style={styles.cover}>
      <ErrorBoundary>
        <Suspense>
          <IntroVideo onVideoPlaybackStatusChange={onVideoPlaybackStatusChange} />
        </Suspense>
      </ErrorBoundary>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Purple } });
