/** Which of the router's entries stands twice in the browser's history. */
let spareId: string | undefined;
let answerBack = () => false;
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

const onPopState = (event: PopStateEvent) => {
  if (arrive) arrive();
  else if (spareId && event.state?.id === spareId) {
    if (answerBack()) travel(1);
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
 * lower one only asks. Returns what takes the upper one away, unless the page has gone meanwhile.
 */
export const keepSpareEntry = (onBack: () => boolean) => {
  answerBack = onBack;
  const { id } = window.history.state ?? {};
  if (id && spareId !== id) {
    window.addEventListener('popstate', onPopState, true);
    spareId = id;
    window.history.pushState(window.history.state, '');
  }
  return (isPageThere: boolean) => {
    if (!isPageThere || !spareId) return;
    spareId = undefined;
    travel(-1);
  };
};
