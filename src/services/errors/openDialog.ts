import { Alert, AppState } from 'react-native';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** Phones lose a dialog that comes while the app is in the background, and nobody could answer it. */
export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  const open = () => Alert.alert(title, message, buttons, { cancelable: false });
  if (AppState.currentState !== 'background') return open();
  const waiting = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    waiting.remove();
    open();
  });
};
