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
 * In ms. No touch is reported later than that. Some browsers have dated touches minutes back once the phone had slept: by
 * such a time, every touch would seem to come before the text.
 */
const LATEST_REPORT = 2000;

/** In ms. Nobody reads a new text and presses its button faster. */
const REACTION = 250;

/**
 * Returns the text that the user could read when a touch began. A slow device paints late, and reports touches late. With
 * `isSurprise`, the user can't have expected the text, and needs time to react to it.
 */
const useReadableText = (text: string | undefined, isSurprise: boolean) => {
  const painted = useRef({ text, since: 0, before: text });
  useEffect(() => {
    // The first frame paints the text. The second one begins once that is done.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => {
        const { text: before, since } = painted.current;
        const readableAt = performance.now() + (isSurprise ? REACTION : 0);
        // The text after a surprising one can't be read sooner than that.
        painted.current = { text, since: Math.max(since, readableAt), before };
      });
    });
    return () => cancelAnimationFrame(frame);
  }, [text, isSurprise]);
  return (touchedAt: number) => {
    const { text: latest, since, before } = painted.current;
    return touchedAt < since && performance.now() - touchedAt < LATEST_REPORT ? before : latest;
  };
};

/**
 * Ignores a press if the text has changed since the finger went down, for example because a rival's bid came in.
 * With `isOwn`, the user has set the text themselves, and knows it before a slow device has painted it. With `isSurprise`,
 * a press also doesn't count if they haven't had the time to read the text.
 */
export const usePressAsRead = (
  text: string | undefined,
  { onPress, onLongPress }: Presses,
  { isOwn = false, isSurprise = false } = {},
) => {
  const pressedText = useRef<string>(undefined);
  const readableTextAt = useReadableText(text, isSurprise);
  const [shown, setShown] = useState({ text, at: 0 });
  if (shown.text !== text) setShown({ text, at: Date.now() });
  // Browsers call `onPress` even if the press began while the button was disabled. The user may not have read the text
  // that the button shows since then.
  const isReadable = () => !isWeb || Date.now() - shown.at > TIME_TO_READ;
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
      pressedText.current = isOwn ? text : readableTextAt(timestamp ?? timeStamp);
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
