import { RETURNED } from './browserHasMoved';

/** Returns whether it has handled a press of Back. */
type HandleBack = () => boolean;

let handleBack: HandleBack = () => false;
let travelling = Promise.resolve();
let arrive: (() => void) | undefined;

const travel = (steps: number) => {
  travelling = travelling.then(
    () =>
      new Promise((resolve) => {
        const timer = setTimeout(() => arrive?.(), 1000);
        arrive = () => {
          clearTimeout(timer);
          arrive = undefined;
          resolve();
        };
        window.history.go(steps);
      }),
  );
};

/** Whether the browser reports its position in the history. If not (before 2026), use `keepSpareEntry` for tabs too. */
export const canHoldEntry = () => !!window.navigation;
const placeInHistory = () => window.navigation?.currentEntry?.index ?? 0;
let heldPlace = 0;

const onPopState = (event: PopStateEvent) => {
  const stepsBack = heldPlace - placeInHistory();
  if (arrive) {
    arrive();
    window.dispatchEvent(new Event(RETURNED));
  } else if (event.state?.isLower) {
    if (handleBack()) travel(1);
    else {
      window.history.replaceState({ id: event.state.id }, '');
      window.history.back();
    }
  } else if (stepsBack > 0 && handleBack()) travel(stepsBack);
  else return;
  // Hides the event from the router, whose page has not changed.
  event.stopImmediatePropagation();
};
// Registered when this module loads: after a reload, the history still has the entries from before.
window.addEventListener('popstate', onPopState, true);

/**
 * For tabs, where Back only switches to another tab: no page is removed, so no page can prevent it. If `onBack` handles
 * the press, the browser returns to this history entry.
 */
export const holdEntry = (onBack: HandleBack) => {
  handleBack = onBack;
  heldPlace = placeInHistory();
};
export const releaseEntry = () => {
  heldPlace = 0;
};

/**
 * For the first page of a visit, where the browser's Back would leave the app. Doubles the page's history entry, so
 * that Back only reaches the lower one and calls `onBack`. If that returns false, the browser leaves the app.
 */
export const keepSpareEntry = (onBack: HandleBack) => {
  handleBack = onBack;
  const { id, isUpper } = window.history.state ?? {};
  if (!id || isUpper) return;
  window.history.replaceState({ id, isLower: true }, '');
  window.history.pushState({ id, isUpper: true }, '');
};
