import { askToConfirm } from './askToConfirm';

export interface ConfirmOptions {
  title?: string;
  message?: string;
  /** What the confirming button says. */
  action?: string;
}

/** Asks before something that can't be undone. Fulfils with the answer. */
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
