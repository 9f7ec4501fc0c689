import type { NavigationState, PartialState } from '@react-navigation/native';
import { canHoldEntry, holdEntry, keepSpareEntry, releaseEntry } from './heldEntry';
import type { onBack as onPhones } from './onBack';
import type { RootNavigation } from './routes';

let root: Pick<RootNavigation, 'getState'> | undefined;
export const setRootOfPages = (navigation: typeof root) => {
  root = navigation;
};

interface Stack {
  getState(): { key: string };
  getParent(): Stack | undefined;
}

/** Whether the pages of a stack have entries in the browser's history. Those in a show's sheet have none. */
export const movesBrowser = (stack: Stack): boolean => {
  const parent = stack.getParent();
  return parent ? movesBrowser(parent) : stack.getState().key === root?.getState().key;
};

/** Whether the browser's next Back would leave a page or a tab. Undefined if there is no earlier page or tab. */
const nextToGo = (state: NavigationState | PartialState<NavigationState>): 'page' | 'tab' | undefined => {
  const { type, index = 0, routes, history = [] } = state;
  const inside = routes[index]?.state;
  const further = inside && nextToGo(inside);
  if (further) return further;
  if (type === 'stack') return index > 0 ? 'page' : undefined;
  return history.length > 1 ? 'tab' : undefined;
};

/** Handlers of Back, the latest last. */
let handlers: (() => boolean)[] = [];
let isHandling = false;

export const handleBack = () => {
  // A handler may go back itself, which is not another press.
  if (isHandling) return false;
  isHandling = true;
  try {
    return [...handlers].reverse().some((handler) => handler());
  } finally {
    isHandling = false;
  }
};

export const onBack: typeof onPhones = (handler) => {
  handlers = [...handlers, handler];
  const next = root && nextToGo(root.getState());
  // A page calls the handlers itself before it is removed, see `useBrowserBack`.
  if (next === 'page') releaseEntry();
  else if (next === 'tab' && canHoldEntry()) holdEntry(handleBack);
  else keepSpareEntry(handleBack);
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
};
