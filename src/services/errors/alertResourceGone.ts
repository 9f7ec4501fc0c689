import { showAlert } from './showAlert';

/** Tells that an address names nothing. */
export const alertResourceGone = () =>
  void showAlert(
    'Sorry, but the resource you are trying to access does not exist or has been deleted permanently. ',
  );
