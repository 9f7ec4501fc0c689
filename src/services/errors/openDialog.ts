import { Alert, AppState } from 'react-native';
import { take } from 'rxjs';
import { returnToForeground$ } from '@/services/async/returnToForeground$';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface Dialog {
  key: unknown;
  open(): void;
  /** As if it was read. */
  end(): void;
}
/** Android closes an open dialog for the next one: it comes back once that is answered. */
const unanswered = new Map<unknown, Dialog>();
let newest: Dialog | undefined;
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
      const [next] = unanswered.values();
      next?.open();
    },
  }));
  const dialog: Dialog = {
    key,
    open: () => {
      const earlier = unanswered.get(key);
      unanswered.delete(key);
      if (earlier !== dialog) earlier?.end();
      newest = dialog;
      Alert.alert(title, message, answering, {
        cancelable: false,
        onDismiss: () =>
          newest !== dialog && newest?.key === key ? dialog.end() : unanswered.set(key, dialog),
      });
    },
    end: () => {
      unread.delete(dialog);
      buttons[0]?.onPress?.();
    },
  };
  unread.add(dialog);
  if (AppState.currentState !== 'background') return dialog.open();
  // Phones lose a dialog that comes while the app is in the background, and nobody could answer it.
  unanswered.get(key)?.end();
  unanswered.set(key, dialog);
  returnToForeground$.pipe(take(1)).subscribe(() => unanswered.get(key) === dialog && dialog.open());
};
