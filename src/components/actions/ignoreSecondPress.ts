/**
 * While the phone app is busy, touches queue up. They are then reported at once, and the app renders only after the last
 * one: a second press on "Confirm" would find the button still enabled. Only the first of them counts.
 */
export const ignoreSecondPress = <Args extends unknown[], Result>(press: (...args: Args) => Result) => {
  let isPressed = false;
  return (...args: Args) => {
    if (isPressed) return undefined;
    isPressed = true;
    void Promise.resolve().then(() => {
      isPressed = false;
    });
    return press(...args);
  };
};
