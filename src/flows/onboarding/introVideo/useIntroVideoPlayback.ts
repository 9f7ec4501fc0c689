import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useRef, useState } from 'react';
import { haveIntroVideoPlayed$ } from '@/appComponents/onboarding/haveIntroVideoPlayed$';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { VideoPlaybackStatus } from './VideoPlaybackStatus';

const { Light, Medium, Heavy } = ImpactFeedbackStyle;
/** When to vibrate, in milliseconds from the video's start. */
const cues = [
  [666.67, Light],
  [1900, Light],
  [3233.33, Medium],
  [4600, Medium],
  [5933.33, Heavy],
] as const;

/** In ms. A video that doesn't start, or stalls for this long, counts as played: it must not lock anybody out. */
const STALL_TIMEOUT = 4000;

export const useIntroVideoPlayback = () => {
  const [played, setPlayed] = useBehaviorSubject(haveIntroVideoPlayed$);
  const [isPlaybackFinished, setIsPlaybackFinished] = useState(false);
  const position = useRef(0);
  const stallTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const finish = usePersistFn(() => {
    clearTimeout(stallTimer.current);
    setPlayed(true);
    setIsPlaybackFinished(true);
  });
  const waitForProgress = usePersistFn(() => {
    clearTimeout(stallTimer.current);
    stallTimer.current = setTimeout(finish, STALL_TIMEOUT);
  });
  const isWaiting = played === null && !isPlaybackFinished;
  useEffect(() => {
    if (!isWaiting) return;
    waitForProgress();
    return () => clearTimeout(stallTimer.current);
  }, [isWaiting, waitForProgress]);

  const onVideoPlaybackStatusChange = usePersistFn((status: VideoPlaybackStatus) => {
    if (status.didJustFinish) return finish();
    const [from, to] = [position.current, status.positionMillis];
    if (!status.isPlaying || to <= from) return;
    position.current = to;
    waitForProgress();
    const cue = cues.find(([at]) => from < at && at < to);
    if (cue) SafeHaptics.impact(cue[1]);
  });
  return { played, isPlaybackFinished, onVideoPlaybackStatusChange };
};
