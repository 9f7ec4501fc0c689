import { StackActions } from '@react-navigation/native';
import { browserHasMoved } from './browserHasMoved';
import type * as Native from './closeWithPageBeneath';

const closing = new Set<string>();

/**
 * One after the other, the page beneath first: the router takes two steps between pages of one address for one, and
 * the browser's next Back would lead nowhere.
 */
export const closeWithPageBeneath: typeof Native.closeWithPageBeneath = async (page) => {
  const { key, index, routes } = page.getState();
  const front = routes[index]?.key ?? '';
  if (closing.has(front)) return;
  closing.add(front);
  const hasMoved = browserHasMoved();
  page.dispatch({ ...StackActions.pop(), source: routes[index - 1]?.key, target: key });
  await hasMoved;
  const hasClosed = new Promise<void>((resolve) =>
    page.addListener('beforeRemove', async (event) => {
      // Its exit may have to be played first.
      await Promise.resolve();
      if (!event.defaultPrevented) resolve();
    }),
  );
  page.goBack();
  await hasClosed;
  closing.delete(front);
};
