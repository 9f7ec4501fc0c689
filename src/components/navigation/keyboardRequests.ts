/** Default distance between the focused text field and the keyboard. */
export const kDefaultKeyboardDistanceFromTextField = 24;

export interface KeyboardRequest {
  isEnabled: boolean;
  distance: number;
}

const usual: KeyboardRequest = { isEnabled: true, distance: kDefaultKeyboardDistanceFromTextField };
const requests: KeyboardRequest[] = [];

/** The request of the screen that came to the front last. */
export const presentKeyboardRequest = () => requests.at(-1) ?? usual;

export const requestKeyboard = (request: KeyboardRequest) => {
  requests.push(request);
  return () => void requests.splice(requests.indexOf(request), 1);
};
