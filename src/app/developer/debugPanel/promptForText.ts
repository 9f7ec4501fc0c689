import { Alert } from 'react-native';

/** Asks for a new text where the phone has a dialog for it. */
export const promptForText = (title: string, text: string, onConfirm: (text: string) => void) =>
  Alert.prompt(title, undefined, onConfirm, 'plain-text', text);
