import type { KeyboardEvent } from 'react';
import type * as Native from './arrowKeys';

const topOf = (element: Element) => element.getBoundingClientRect().top;

/** Moves the focus to the next message above or below. From the list itself, Up goes to the lowest visible one. */
const walk = (event: KeyboardEvent<HTMLElement>) => {
  const { key, currentTarget: list, target } = event;
  if (key !== 'ArrowUp' && key !== 'ArrowDown') return;
  // The list is inverted, so the browser's own handling would scroll it the wrong way.
  event.preventDefault();
  const from = target === list ? list.getBoundingClientRect().bottom : topOf(target as Element);
  const messages = [...list.querySelectorAll<HTMLElement>('[tabindex="-1"]')].sort(
    (one, other) => topOf(one) - topOf(other),
  );
  const next =
    key === 'ArrowUp'
      ? messages.findLast((message) => topOf(message) < from)
      : messages.find((message) => topOf(message) > from);
  next?.focus();
};

export const arrowKeys: typeof Native.arrowKeys = {
  role: 'log',
  'aria-label': 'Messages',
  tabIndex: 0,
  onKeyDownCapture: walk,
};
