import { useEffect, useRef, useState } from 'react';
import { isWeb } from '@/services/environment';

interface Presses {
  onPress?: () => void;
  onLongPress?: () => void;
}

interface PressInEvent {
  /** A touch has a `timestamp`, a press by keyboard a `timeStamp`. */
  nativeEvent: { timestamp?: number; timeStamp?: number };
}

/** How long a text must have been visible in a browser, in ms, before a press without `onPressIn` counts. */
const TIME_TO_READ = 1000;

/**
 * In ms. If a touch seems older than this, its time is wrong and isn't used: some browsers date touches minutes back
 * after the phone has slept.
 */
const LATEST_REPORT = 2000;

/** In ms. Nobody reads a new text and presses its button faster. */
const REACTION = 250;

/**
 * Returns a function that finds the text which the user could read when a touch began. A slow device paints late, and
 * reports touches late.
 */
const useReadableText = (text: string | undefined, hasLeapt: boolean) => {
  const painted = useRef({ text, since: 0, before: text });
  useEffect(() => {
    // The first frame paints the text. The second one begins once that is done.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => {
        const { text: before, since } = painted.current;
        const readableAt = performance.now() + (hasLeapt ? REACTION : 0);
        // If another bid follows at once, its price can't be read sooner either.
        painted.current = { text, since: Math.max(since, readableAt), before };
      });
    });
    return () => cancelAnimationFrame(frame);
  }, [text, hasLeapt]);
  return (touchedAt: number) => {
    const { text: latest, since, before } = painted.current;
    return touchedAt < since && performance.now() - touchedAt < LATEST_REPORT ? before : latest;
  };
};

/** What the user knows about the price in a button's text. */
export interface PriceKnowledge {
  /** The user has set the price themselves. A press then counts even if the price isn't painted yet. */
  isOwnPrice?: boolean;
  /** A rival has raised the price by more than one step. A press then counts only once the user can have read it. */
  hasLeapt?: boolean;
}

/** Ignores a press if the text has changed since the finger went down, for example because a rival's bid came in. */
export const usePressAsRead = (
  text: string | undefined,
  { onPress, onLongPress }: Presses,
  { isOwnPrice = false, hasLeapt = false }: PriceKnowledge = {},
) => {
  const pressedText = useRef<string>(undefined);
  const readableTextAt = useReadableText(text, hasLeapt);
  const [shown, setShown] = useState({ text, at: 0 });
  if (shown.text !== text) setShown({ text, at: Date.now() });
  // Browsers call `onPress` even if the press began while the button was disabled. The user may not have read the text
  // that the button shows since then.
  const isReadable = () => !isWeb || isOwnPrice || Date.now() - shown.at > TIME_TO_READ;
  // A screen reader's press comes without `onPressIn`, so it must not be compared with an earlier touch.
  const endPress = () => {
    const isAsRead = pressedText.current === undefined ? isReadable() : pressedText.current === text;
    pressedText.current = undefined;
    return isAsRead;
  };
  return {
    // Browsers would otherwise call `onPressIn` late.
    delayPressIn: 0,
    // On a slow device, a touch may be reported only after the next text was rendered.
    onPressIn: ({ nativeEvent: { timestamp, timeStamp = 0 } }: PressInEvent) => {
      pressedText.current = isOwnPrice ? text : readableTextAt(timestamp ?? timeStamp);
    },
    onPress: () => {
      if (endPress()) onPress?.();
    },
    onLongPress:
      onLongPress &&
      (() => {
        endPress();
        onLongPress();
      }),
  };
};
