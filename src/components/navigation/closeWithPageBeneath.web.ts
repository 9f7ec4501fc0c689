import { StackActions } from '@react-navigation/native';
import { sleep } from '@/services/async/sleep';
import { browserHasMoved } from './browserHasMoved';
import type * as Native from './closeWithPageBeneath';
import { movesBrowser } from './onBack.web';

const presses = ['click', 'keydown'] as const;
/** In ms. A second click within this time may be the end of a double click. */
const DOUBLE_CLICK = 500;

/** Ignores presses while the page closes, and then the second half of a double click on the page beneath. */
const ignorePresses = (page: Native.Closable) => {
  const takePresses = () => {
    for (const type of presses) window.removeEventListener(type, ignore, true);
  };
  const ignore = (press: UIEvent) => {
    // The page has closed, and this isn't the second half of a double click: from now on, no press is ignored.
    if (!page.isFocused() && press.detail < 2) return takePresses();
    press.stopPropagation();
    press.preventDefault();
  };
  for (const type of presses) window.addEventListener(type, ignore, true);
  return takePresses;
};

const closing = new Set<string>();

/**
 * Closes the two pages one after the other, the one beneath first. If both closed at once and some pages had the same
 * URL, the router would go back only one entry in the browser's history, and the user's next Back would do nothing.
 */
export const closeWithPageBeneath: typeof Native.closeWithPageBeneath = async (page) => {
  if (!movesBrowser(page)) return page.isFocused() ? page.pop(2) : undefined;
  const { key, index, routes } = page.getState();
  const front = routes[index]?.key ?? '';
  if (closing.has(front)) return;
  closing.add(front);
  const takePresses = ignorePresses(page);
  try {
    const hasLeftBeneath = browserHasMoved();
    page.dispatch({ ...StackActions.pop(), source: routes[index - 1]?.key, target: key });
    await hasLeftBeneath;
    // Wait for this page too: its card may play an exit animation first.
    const hasLeft = browserHasMoved();
    page.goBack();
    await hasLeft;
  } finally {
    closing.delete(front);
    void sleep(DOUBLE_CLICK).then(takePresses);
  }
};
