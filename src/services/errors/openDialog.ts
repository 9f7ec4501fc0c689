import { Alert, AppState } from 'react-native';
import { take } from 'rxjs';
import { returnToForeground$ } from '@/services/async/returnToForeground$';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface Dialog {
  /** The same for all that say the same. */
  key: unknown;
  isOpen: boolean;
  open(): void;
  /** As if it was read. */
  end(): void;
}
/**
 * Still to be read or answered, the last to open at the end. Android closes an open dialog for the next one: it comes
 * back once that is answered.
 */
const unread = new Set<Dialog>();

/** Whether somebody has still to read or answer something, perhaps once they come back. */
export const isDialogOpen = () => unread.size > 0;

export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  // What fails again and again says so once. Each question is one of its own.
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
  // Phones lose a dialog that comes while the app is in the background, and nobody could answer it.
  returnToForeground$.pipe(take(1)).subscribe(() => unread.has(dialog) && dialog.open());
};
