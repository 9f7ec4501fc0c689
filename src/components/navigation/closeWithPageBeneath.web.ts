import { StackActions } from '@react-navigation/native';
import { browserHasMoved } from './browserHasMoved';
import type * as Native from './closeWithPageBeneath';
import { movesBrowser } from './onBack.web';

const presses = ['click', 'keydown'];
const ignore = (press: Event) => {
  press.stopPropagation();
  press.preventDefault();
};

const closing = new Set<string>();

/**
 * One after the other, the page beneath first: the router takes two steps between pages of one address for one, and
 * the browser's next Back would lead nowhere. Until both have gone, a press would hit what is on its way out.
 */
export const closeWithPageBeneath: typeof Native.closeWithPageBeneath = async (page) => {
  if (!movesBrowser(page)) return page.isFocused() ? page.pop(2) : undefined;
  const { key, index, routes } = page.getState();
  const front = routes[index]?.key ?? '';
  if (closing.has(front)) return;
  closing.add(front);
  for (const type of presses) window.addEventListener(type, ignore, true);
  const hasLeftBeneath = browserHasMoved();
  page.dispatch({ ...StackActions.pop(), source: routes[index - 1]?.key, target: key });
  await hasLeftBeneath;
  // The page's card may play its exit first.
  const hasLeft = browserHasMoved();
  page.goBack();
  await hasLeft;
  for (const type of presses) window.removeEventListener(type, ignore, true);
  closing.delete(front);
};
