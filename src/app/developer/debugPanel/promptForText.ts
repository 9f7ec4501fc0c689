import { Alert } from 'react-native';

/** Asks for a new text. Android has no such dialog, so nothing happens there. */
export const promptForText = (title: string, text: string, onConfirm: (text: string) => void) =>
  Alert.prompt(title, undefined, onConfirm, 'plain-text', text);
