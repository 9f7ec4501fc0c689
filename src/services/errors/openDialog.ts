import { Alert, AppState } from 'react-native';
import { take } from 'rxjs';
import { returnToForeground$ } from '@/services/async/returnToForeground$';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface Dialog {
  /** Equal for messages with the same text. */
  key: unknown;
  isOpen: boolean;
  open(): void;
  /** Drops the dialog as if the user had pressed its button. */
  end(): void;
}
/**
 * Dialogs that the user hasn't answered yet, in the order of opening. Android closes an open dialog when another one
 * opens. The closed dialog is shown again once the other one is answered.
 */
const unread = new Set<Dialog>();

/** Whether a dialog is unanswered, even if it can only be shown once the app returns to the foreground. */
export const isDialogOpen = () => unread.size > 0;

export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  // Of several messages with the same text, the user needs to read only one. Each dialog with a choice needs an answer.
  const key = buttons.length === 1 ? `${title}\n${message}` : buttons;
  const answering = buttons.map((button) => ({
    ...button,
    onPress: () => {
      unread.delete(dialog);
      button.onPress?.();
      [...unread].find(({ isOpen }) => !isOpen)?.open();
    },
  }));
  const dialog: Dialog = {
    key,
    isOpen: false,
    open: () => {
      unread.delete(dialog);
      for (const other of unread) if (other.key === key && !other.isOpen) other.end();
      unread.add(dialog);
      dialog.isOpen = true;
      const onDismiss = () => {
        dialog.isOpen = false;
        const last = [...unread].findLast((other) => other.key === key);
        if (last !== dialog) dialog.end();
      };
      Alert.alert(title, message, answering, { cancelable: false, onDismiss });
    },
    end: () => {
      unread.delete(dialog);
      buttons[0]?.onPress?.();
    },
  };
  unread.add(dialog);
  if (AppState.currentState !== 'background') return dialog.open();
  // A dialog that opens while the app is in the background is lost, and nobody could answer it.
  returnToForeground$.pipe(take(1)).subscribe(() => unread.has(dialog) && dialog.open());
};
