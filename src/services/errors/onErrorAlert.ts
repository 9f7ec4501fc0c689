import { CancelError } from './CancelError';
import { errorMessage } from './errorMessage';
import { showAlert } from './showAlert';

/** Ends a user's action by showing why it failed. */
export const onErrorAlert = (failure: unknown) => {
  if (!(failure instanceof CancelError)) showAlert(errorMessage(failure));
};
