import { useIsFocused } from '@react-navigation/native';
import { memo, use, useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { filter, pairwise } from 'rxjs';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { PlaybackId } from '@/domain/anyVideo/PlaybackId';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { currentVideoProgress$ } from '@/flows/showcase/context/currentVideoProgress$';
import { ShowCaseUserInteractedContext } from '@/flows/showcase/context/ShowCaseUserInteractedContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

interface AutoAdvanceArrowProps {
  show?: CurrentShow;
  onPress?: () => void;
  disableAutoAdvancing?: boolean;
}

const useAutoAdvance = ({ show, onPress, disableAutoAdvancing }: AutoAdvanceArrowProps) => {
  const preview = use(ShowCaseUserInteractedContext);
  if (!preview) throw new Error('AutoAdvanceArrow needs a ShowCaseUserInteractedContext above it.');
  const { interacted$ } = preview;
  const [hasInteracted] = useBehaviorSubject(interacted$);
  const isFocused = useIsFocused();
  const videoId = show && PlaybackId.show(show);
  const advance = usePersistFn(() => onPress?.());
  const isOn = videoId !== undefined && !hasInteracted && !disableAutoAdvancing && isFocused;
  useEffect(() => {
    if (!isOn) return;
    const startedOver = currentVideoProgress$.pipe(
      pairwise(),
      filter(
        ([before, now]) => now.id === videoId && before.id === videoId && before.progress > now.progress,
      ),
      filter(() => !interacted$.value),
    );
    const watching = startedOver.subscribe(advance);
    return () => watching.unsubscribe();
  }, [isOn, videoId, interacted$, advance]);
};

/**
 * Goes to the next show when pressed. Also does so when the show's video starts over, unless the user has used a
 * control.
 */
export const AutoAdvanceArrow = memo((props: AutoAdvanceArrowProps) => {
  useAutoAdvance(props);
  return (
    <Pressable role="button" aria-label="Next show" style={styles.arrow} onPress={props.onPress}>
      <ChevronRightIcon width={14} height={24} fill="white" />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    right: 10,
    top: '50%',
    marginTop: -32,
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
