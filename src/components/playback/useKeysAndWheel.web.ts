import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { giveFocusBack, takeFocus } from '@/components/focus/focusTrail';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { useKeysAndWheel as onPhones } from './useKeysAndWheel';

const STEPS = new Map<string, 1 | -1>([
  ['ArrowDown', 1],
  ['PageDown', 1],
  ['ArrowUp', -1],
  ['PageUp', -1],
]);
/**
 * In ms. A trackpad sends wheel events even after the fingers have left it, so all events without a pause of this
 * length count as one step.
 */
const ROLL_ENDS_AFTER = 150;
const ROLL_COUNTS_FROM = 30;
/** In pixels, the shortest swipe that counts. A longer one also turns only one page. */
const SWIPE_COUNTS_FROM = 30;

const USES_KEYS_OR_TOUCH =
  'input, textarea, select, [contenteditable], [role=slider], [role=dialog], [role=menu]';

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

/** Whether an element under the pointer or with the focus needs the event itself, as a list or a field does. */
const isTaken = (target: EventTarget | null, area: HTMLElement) => {
  for (let at = target instanceof Element ? target : null; at && at !== area; at = at.parentElement)
    if (scrolls(at) || at.matches(USES_KEYS_OR_TOUCH)) return true;
  return false;
};

/** Not by the scale: a phone that is asked for the desktop site first shows the whole page at less than half its size. */
const isMagnified = () =>
  !!visualViewport && Math.round(visualViewport.width) < document.documentElement.clientWidth;

/** Calls `step` once for each vertical swipe. The returned function stops that. */
const followSwipes = (area: HTMLElement, step: (by: 1 | -1) => void) => {
  let start: Touch | undefined;
  const onTouchStart = ({ touches: [finger, another], target }: TouchEvent) => {
    start = another || isMagnified() || isTaken(target, area) ? undefined : finger;
  };
  const onTouchMove = ({ touches: [finger] }: TouchEvent) => {
    if (!start || !finger) return;
    const up = start.clientY - finger.clientY;
    const aside = Math.abs(start.clientX - finger.clientX);
    if (Math.max(Math.abs(up), aside) < SWIPE_COUNTS_FROM) return;
    start = undefined;
    if (Math.abs(up) > aside) step(up > 0 ? 1 : -1);
  };
  // Some browsers reload a page that is pulled down. `touch-action` prevents that, but a magnified page must still move
  // with the finger.
  const allowScrolling = () => {
    area.style.touchAction = isMagnified() ? '' : 'pan-x pinch-zoom';
  };
  allowScrolling();
  visualViewport?.addEventListener('resize', allowScrolling);
  area.addEventListener('touchstart', onTouchStart, { passive: true });
  area.addEventListener('touchmove', onTouchMove, { passive: true });
  return () => {
    visualViewport?.removeEventListener('resize', allowScrolling);
    area.removeEventListener('touchstart', onTouchStart);
    area.removeEventListener('touchmove', onTouchMove);
  };
};

export const useKeysAndWheel: typeof onPhones = (onStep, takesFocus = true) => {
  const ref = useRef<View & HTMLElement>(null);
  const isFocused = useIsFocused();
  const step = usePersistFn(onStep);
  useEffect(() => {
    const area = ref.current;
    if (!area || !isFocused) return;
    // Otherwise the page beneath would keep the focus, and get the keys.
    if (takesFocus) takeFocus(area);
    const onKey = (event: KeyboardEvent) => {
      const by = STEPS.get(event.key);
      const isHere = !takesFocus || event.target === document.body || area.contains(event.target as Node);
      if (by && isHere && !event.defaultPrevented && !isTaken(event.target, area)) step(by);
    };
    let rolled = 0;
    let lastRollAt = 0;
    const onWheel = ({ deltaY, target, timeStamp, ctrlKey }: WheelEvent) => {
      if (ctrlKey || isTaken(target, area)) return;
      if (timeStamp - lastRollAt > ROLL_ENDS_AFTER) rolled = 0;
      lastRollAt = timeStamp;
      const before = Math.abs(rolled);
      rolled += deltaY;
      if (before < ROLL_COUNTS_FROM && Math.abs(rolled) >= ROLL_COUNTS_FROM) step(rolled > 0 ? 1 : -1);
    };
    window.addEventListener('keydown', onKey);
    area.addEventListener('wheel', onWheel, { passive: true });
    // For laptops with a touch screen. On phones and tablets the pages follow the finger instead.
    const ignoreSwipes = isDesktopBrowser() ? followSwipes(area, step) : undefined;
    return () => {
      window.removeEventListener('keydown', onKey);
      area.removeEventListener('wheel', onWheel);
      ignoreSwipes?.();
    };
  }, [isFocused, step, takesFocus]);
  useEffect(() => (takesFocus ? giveFocusBack : undefined), [takesFocus]);
  return ref;
};
