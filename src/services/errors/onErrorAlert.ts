import { CancelError } from './CancelError';
import { errorMessage } from './errorMessage';
import { showAlert } from './showAlert';

/** Tells the user why an action failed, unless they cancelled it. */
export const onErrorAlert = (failure: unknown) => {
  if (!(failure instanceof CancelError)) showAlert(errorMessage(failure));
};
