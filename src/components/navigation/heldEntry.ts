import { RETURNED } from './browserHasMoved';

/** Answers whether a press of Back has been taken. */
type AnswerBack = () => boolean;

let answerBack: AnswerBack = () => false;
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

/** Browsers of before 2026 may not tell: in them, Back changes the tab at once. */
const placeInHistory = () => window.navigation?.currentEntry?.index ?? 0;
let heldPlace = 0;

const onPopState = (event: PopStateEvent) => {
  const stepsBack = heldPlace - placeInHistory();
  if (arrive) {
    arrive();
    window.dispatchEvent(new Event(RETURNED));
  } else if (event.state?.isLower) {
    if (answerBack()) travel(1);
    else {
      window.history.replaceState({ id: event.state.id }, '');
      window.history.back();
    }
  } else if (stepsBack > 0 && answerBack()) travel(stepsBack);
  else return;
  // The router's page has not changed.
  event.stopImmediatePropagation();
};
// A page that was loaded anew finds the entries of before.
window.addEventListener('popstate', onPopState, true);

/** For a tab, which Back does not take away: the browser returns to it when somebody has answered. */
export const holdEntry = (onBack: AnswerBack) => {
  answerBack = onBack;
  heldPlace = placeInHistory();
};
export const releaseEntry = () => {
  heldPlace = 0;
};

/**
 * For the first page of a visit, from which the browser's Back leaves the app: its entry is doubled, and Back to the
 * lower one only asks. Where nobody answers, it goes on and leaves.
 */
export const keepSpareEntry = (onBack: AnswerBack) => {
  answerBack = onBack;
  const { id, isUpper } = window.history.state ?? {};
  if (!id || isUpper) return;
  window.history.replaceState({ id, isLower: true }, '');
  window.history.pushState({ id, isUpper: true }, '');
};
