import { Alert, AppState } from 'react-native';
import { take } from 'rxjs';
import { returnToForeground$ } from '@/services/async/returnToForeground$';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** Android closes an open dialog for the next one: it comes back once that is answered. */
const unanswered: (() => void)[] = [];

export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  const answering = buttons.map((button) => ({
    ...button,
    onPress: () => {
      button.onPress?.();
      unanswered.pop()?.();
    },
  }));
  const open = () =>
    Alert.alert(title, message, answering, { cancelable: false, onDismiss: () => unanswered.push(open) });
  // Phones lose a dialog that comes while the app is in the background, and nobody could answer it.
  if (AppState.currentState === 'background') returnToForeground$.pipe(take(1)).subscribe(open);
  else open();
};
