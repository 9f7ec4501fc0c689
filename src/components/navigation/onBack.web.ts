import type { NavigationState, PartialState } from '@react-navigation/native';
import { holdEntry, keepSpareEntry, releaseEntry } from './heldEntry';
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

/** Whether the browser goes along with these pages: those of a show's sheet leave no entries. */
export const movesBrowser = (stack: Stack): boolean => {
  const parent = stack.getParent();
  return parent ? movesBrowser(parent) : stack.getState().key === root?.getState().key;
};

/** What the browser's Back would take away within these pages: nothing where they begin. */
const nextToGo = (state: NavigationState | PartialState<NavigationState>): 'page' | 'tab' | undefined => {
  const { type, index = 0, routes, history = [] } = state;
  const inside = routes[index]?.state;
  const further = inside && nextToGo(inside);
  if (further) return further;
  if (type === 'stack') return index > 0 ? 'page' : undefined;
  return history.length > 1 ? 'tab' : undefined;
};

/** The latest last. */
let answers: (() => boolean)[] = [];
let isAsking = false;

export const answerBack = () => {
  // Whoever answers may go back itself, which is no further press.
  if (isAsking) return false;
  isAsking = true;
  try {
    return answers.toReversed().some((answer) => answer());
  } finally {
    isAsking = false;
  }
};

export const onBack: typeof onPhones = (answer) => {
  answers = [...answers, answer];
  const next = root && nextToGo(root.getState());
  // A page asks by itself before it goes.
  if (next === 'page') releaseEntry();
  else if (next === 'tab') holdEntry(answerBack);
  else keepSpareEntry(answerBack);
  return () => {
    answers = answers.filter((other) => other !== answer);
  };
};
