/** Browsers close the keyboard by themselves. */
const KeyboardDismisser = () => null;
export default KeyboardDismisser;
