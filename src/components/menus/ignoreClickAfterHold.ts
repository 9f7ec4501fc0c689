/** In milliseconds. No long press in the app is shorter. */
const SHORTEST_HOLD = 300;

const controlAround = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('button, a, [tabindex="0"]:not([role=log])') : null;

/**
 * When the finger lifts after a long press, browsers click the element that is now under it. That may be the backdrop
 * of the menu that the press has just opened, which would close immediately. A mouse clicks only what it was pressed
 * on.
 */
export const ignoreClickAfterHold = () => {
  let start = 0;
  window.addEventListener('touchstart', ({ timeStamp }) => (start = timeStamp), {
    capture: true,
    passive: true,
  });
  window.addEventListener(
    'touchend',
    (event) => {
      const { target, timeStamp, cancelable, changedTouches } = event;
      const [finger] = changedTouches;
      // After scrolling no click follows, and there is nothing to cancel.
      if (!finger || !cancelable || timeStamp - start < SHORTEST_HOLD) return;
      const beneath = document.elementFromPoint(finger.clientX, finger.clientY);
      const control = controlAround(target);
      const isSame = control ? control === controlAround(beneath) : target === beneath;
      if (!isSame) event.preventDefault();
    },
    { capture: true, passive: false },
  );
};
