import { askToConfirm } from './askToConfirm';

export interface ConfirmOptions {
  title?: string;
  message?: string;
  /** Text of the button that confirms. */
  action?: string;
}

/** Asks before something that can't be undone. Resolves to true if the user confirms. */
export const withConfirm = ({
  title = 'Are you sure?',
  message = 'This action can not be undone',
  action = 'Confirm',
}: ConfirmOptions = {}) =>
  askToConfirm({
    title,
    message,
    confirm: { text: action, style: 'destructive' },
    cancel: { text: 'Cancel', style: 'cancel' },
  });
