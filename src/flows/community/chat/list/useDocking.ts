import { type RefObject, useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Observable } from 'rxjs';
import { whenIdle } from '@/components/snackbar/whenIdle';
import { usePersistFn } from '@/services/async/usePersistFn';

/** The button back to the newest message appears beyond this scroll distance from it. */
const AWAY = 50;

interface MessageEvents {
  newMsgReceived$: Observable<void>;
  newMsgSent$: Observable<void>;
}

/** Shows the button back to the newest message once the reader has scrolled away, and counts new messages. */
export const useDocking = (
  list: RefObject<FlatList | null>,
  { newMsgReceived$, newMsgSent$ }: MessageEvents,
) => {
  const [isShown, setIsShown] = useState(false);
  const [newMsgCount, setNewMsgCount] = useState(0);
  const offset = useRef(0);
  /** True during an automatic scroll to the newest message, which must not show the button again. */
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
    // A list that is already at the bottom doesn't scroll, so no event would reset this.
    isReturning.current = offset.current > 0;
    list.current?.scrollToOffset({ offset: 0, animated: true });
  });

  useEffect(() => {
    // Wait until the list has rendered the new message.
    const following = newMsgSent$.subscribe(() => whenIdle(scrollToBottom));
    return () => following.unsubscribe();
  }, [newMsgSent$, scrollToBottom]);

  return { isShown, newMsgCount, scrollToBottom, scrollProps: { onScroll, onMomentumScrollEnd } };
};
