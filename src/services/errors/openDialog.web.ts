import type { AlertButton } from './openDialog';

/** A browser dialog has "OK", and "Cancel" when there is a choice. */
export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  if (buttons.length < 2) {
    window.alert(text);
    buttons[0]?.onPress?.();
    return;
  }
  const dismiss = buttons.find(({ style }) => style === 'cancel') ?? buttons[0];
  const confirm = buttons.findLast((button) => button !== dismiss);
  (window.confirm(text) ? confirm : dismiss)?.onPress?.();
};
