import { StackActions } from '@react-navigation/native';
import { sleep } from '@/services/async/sleep';
import { browserHasMoved } from './browserHasMoved';
import type * as Native from './closeWithPageBeneath';
import { movesBrowser } from './onBack.web';

const presses = ['click', 'keydown'] as const;
/** In ms. So long after the first, a second click may still belong to it. */
const DOUBLE_CLICK = 500;

/** While the page is on its way out it takes no presses, and what lies beneath it no second half of a double click. */
const ignorePresses = (page: Native.Closable) => {
  const takePresses = () => {
    for (const type of presses) window.removeEventListener(type, ignore, true);
  };
  const ignore = (press: UIEvent) => {
    // Whatever is pressed now has its own second half.
    if (!page.isFocused() && press.detail < 2) return takePresses();
    press.stopPropagation();
    press.preventDefault();
  };
  for (const type of presses) window.addEventListener(type, ignore, true);
  return takePresses;
};

const closing = new Set<string>();

/**
 * One after the other, the page beneath first: the router takes two steps between pages of one address for one, and
 * the browser's next Back would lead nowhere.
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
    // The page's card may play its exit first.
    const hasLeft = browserHasMoved();
    page.goBack();
    await hasLeft;
  } finally {
    closing.delete(front);
    void sleep(DOUBLE_CLICK).then(takePresses);
  }
};
