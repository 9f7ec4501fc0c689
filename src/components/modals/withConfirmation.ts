import { type ConfirmOptions, withConfirm } from './withConfirm';

/** Runs the callback only once the user has confirmed. */
export const withConfirmation = (callback: () => void, options?: ConfirmOptions): void => {
  withConfirm(options).then((isConfirmed) => isConfirmed && callback());
};
