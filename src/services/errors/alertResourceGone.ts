import { showAlert } from './showAlert';

export const alertResourceGone = () =>
  void showAlert(
    'Sorry, but the resource you are trying to access does not exist or has been deleted permanently. ',
  );
