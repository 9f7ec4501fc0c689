/** Browsers put the keyboard away by themselves. */
const KeyboardDismisser = () => null;
export default KeyboardDismisser;
