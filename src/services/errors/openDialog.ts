import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: false });
