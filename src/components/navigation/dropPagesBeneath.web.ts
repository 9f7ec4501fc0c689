import { CommonActions } from '@react-navigation/native';
import { browserHasMoved } from './browserHasMoved';
import type * as Native from './dropPagesBeneath';

/**
 * Closes the pages beneath a flow's front page, before the flow closes. The router would take them all for one step, and
 * the browser's next Back would do nothing.
 */
export const dropPagesBeneath: typeof Native.dropPagesBeneath = async (rootStack, flow) => {
  if (flow?.stale !== false) return;
  for (let left = flow.routes.length - 1; left > 0; left--) {
    const hasLeft = browserHasMoved();
    const front = { ...flow, index: left - 1, routes: flow.routes.slice(-left) };
    rootStack.dispatch({ ...CommonActions.reset(front), target: flow.key });
    await hasLeft;
  }
};
