import type { AlertButton } from '@/services/errors/openDialog';
import { askToConfirm } from './askToConfirm';
import { defaultConfirmAlertOptions } from './setDefaultConfirmAlertOptions';

interface ConfirmationOptions {
  title?: string;
  message?: string;
  confirmButtonText?: string;
  cancelButtonText?: string;
  confirmButtonStyle?: AlertButton['style'];
  cancelButtonStyle?: AlertButton['style'];
}

/** Like `withConfirm`, but the caller can set all texts and the styles of the buttons. */
export const withConfirmationAsync = ({
  title,
  message,
  confirmButtonText = defaultConfirmAlertOptions.current.confirmButtonText,
  cancelButtonText = defaultConfirmAlertOptions.current.cancelButtonText,
  confirmButtonStyle = 'destructive',
  cancelButtonStyle = 'cancel',
}: ConfirmationOptions) =>
  askToConfirm({
    title,
    message,
    confirm: { text: confirmButtonText, style: confirmButtonStyle },
    cancel: { text: cancelButtonText, style: cancelButtonStyle },
  });
