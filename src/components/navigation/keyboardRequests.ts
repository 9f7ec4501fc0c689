/** Room between the focused text field and the keyboard, where a screen names none. */
export const kDefaultKeyboardDistanceFromTextField = 24;

export interface KeyboardRequest {
  isEnabled: boolean;
  distance: number;
}

const usual: KeyboardRequest = { isEnabled: true, distance: kDefaultKeyboardDistanceFromTextField };
const requests: KeyboardRequest[] = [];

/** What the screen that came to the front last has asked for. */
export const presentKeyboardRequest = () => requests.at(-1) ?? usual;

export const requestKeyboard = (request: KeyboardRequest) => {
  requests.push(request);
  return () => void requests.splice(requests.indexOf(request), 1);
};
