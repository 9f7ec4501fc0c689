import { type RefObject, useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Observable } from 'rxjs';
import { afterInteractions } from '@/components/snackbar/afterInteractions';
import { usePersistFn } from '@/services/async/usePersistFn';

/** How far from the newest message the way back is offered. */
const AWAY = 50;

interface News {
  newMsgReceived$: Observable<void>;
  newMsgSent$: Observable<void>;
}

/** Follows how far the reader has scrolled from the newest message, and counts what arrives meanwhile. */
export const useDocking = (list: RefObject<FlatList | null>, { newMsgReceived$, newMsgSent$ }: News) => {
  const [isShown, setIsShown] = useState(false);
  const [newMsgCount, setNewMsgCount] = useState(0);
  const offset = useRef(0);
  /** The list's own scroll back must not bring the button again. */
  const isReturning = useRef(false);

  useEffect(() => {
    const counting = newMsgReceived$.subscribe(
      () => offset.current > 0 && setNewMsgCount((count) => count + 1),
    );
    return () => counting.unsubscribe();
  }, [newMsgReceived$]);

  const hide = () => {
    setIsShown(false);
    setNewMsgCount(0);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    offset.current = contentOffset.y;
    if (offset.current > AWAY && !isReturning.current && contentSize.height > layoutMeasurement.height)
      setIsShown(true);
    if (offset.current > 0) return;
    isReturning.current = false;
    if (isShown) hide();
  };
  const onMomentumScrollEnd = () => {
    isReturning.current = false;
  };
  const scrollToBottom = usePersistFn(() => {
    hide();
    // A list that is there already will not scroll, and nothing would clear the mark.
    isReturning.current = offset.current > 0;
    list.current?.scrollToOffset({ offset: 0, animated: true });
  });

  useEffect(() => {
    // Not before the list has drawn it.
    const following = newMsgSent$.subscribe(() => afterInteractions(scrollToBottom));
    return () => following.unsubscribe();
  }, [newMsgSent$, scrollToBottom]);

  return { isShown, newMsgCount, scrollToBottom, scrollProps: { onScroll, onMomentumScrollEnd } };
};
