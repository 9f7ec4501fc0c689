import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useReplayPlayerContext } from '@/components/playback/ReplayPlayerContext';
import { ReplayPlayerControls } from '@/components/playback/ReplayPlayerControls';
import { useShowCaseRowGestureContext } from '@/flows/showcase/context/useShowCaseRowGestureContext';

/** The replay's controls, over the whole room. While they are visible, a swipe on the slider can't switch shows. */
export const ReplayControls = () => {
  const { visible$ } = useReplayPlayerContext();
  const enabled$ = useShowCaseRowGestureContext()?.enabled$;
  useEffect(() => {
    if (!enabled$) return;
    const holding = visible$.subscribe((isVisible) => enabled$.next(!isVisible));
    return () => {
      holding.unsubscribe();
      enabled$.next(true);
    };
  }, [visible$, enabled$]);
  return <ReplayPlayerControls style={StyleSheet.absoluteFill} />;
};
