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

export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  // What fails again and again says so once. Each question is one of its own.
  const key = buttons.length === 1 ? `${title}\n${message}` : buttons;
  const answering = buttons.map((button) => ({
    ...button,
    onPress: () => {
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
    end: () => buttons[0]?.onPress?.(),
  };
  // Phones lose a dialog that comes while the app is in the background, and nobody could answer it.
  if (AppState.currentState === 'background') returnToForeground$.pipe(take(1)).subscribe(dialog.open);
  else dialog.open();
};
