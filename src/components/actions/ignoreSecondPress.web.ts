/** Nothing to do: in browsers, the app renders after each press. */
export const ignoreSecondPress = <Press>(press: Press) => press;
