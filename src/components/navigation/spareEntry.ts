/** Which of the router's entries stands twice in the browser's history. */
let spareId: string | undefined;
let answerBack = () => false;
let travelling = Promise.resolve();
let arrive: (() => void) | undefined;

const goForward = () => {
  travelling = travelling.then(
    () =>
      new Promise((resolve) => {
        const timer = setTimeout(() => arrive?.(), 1000);
        arrive = () => {
          clearTimeout(timer);
          arrive = undefined;
          resolve();
        };
        window.history.forward();
      }),
  );
};

const onPopState = (event: PopStateEvent) => {
  if (arrive) arrive();
  else if (spareId && event.state?.id === spareId) {
    if (answerBack()) goForward();
    else {
      spareId = undefined;
      window.history.back();
    }
  } else return;
  // The router's page has not changed.
  event.stopImmediatePropagation();
};

/**
 * For the first page of a visit, from which the browser's Back leaves the app: its entry is doubled, and Back to the
 * lower one only asks. Where nobody answers, it goes on and leaves.
 */
export const keepSpareEntry = (onBack: () => boolean) => {
  answerBack = onBack;
  const { id } = window.history.state ?? {};
  if (id && spareId !== id) {
    window.addEventListener('popstate', onPopState, true);
    spareId = id;
    window.history.pushState(window.history.state, '');
  }
};
