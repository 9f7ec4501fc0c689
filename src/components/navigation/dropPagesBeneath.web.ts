import { CommonActions } from '@react-navigation/native';
import { browserHasMoved } from './browserHasMoved';
import type * as Native from './dropPagesBeneath';

/**
 * Closes the pages beneath a flow's front page one by one, before the flow closes. If they all closed with it, the router
 * would go back only one entry in the browser's history, and the user's next Back would do nothing.
 */
export const dropPagesBeneath: typeof Native.dropPagesBeneath = async (rootStack, flow) => {
  if (flow?.stale !== false) return;
  for (let beneath = flow.routes.length - 2; beneath >= 0; beneath--) {
    const hasMoved = browserHasMoved();
    const rest = { ...flow, index: beneath, routes: flow.routes.slice(-1 - beneath) };
    rootStack.dispatch({ ...CommonActions.reset(rest), target: flow.key });
    await hasMoved;
  }
};
