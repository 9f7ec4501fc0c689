import { type AlertButton, openDialog } from './openDialog';

/** Shows the platform's alert; resolves once a button is pressed. `buttons` is a list, or the text of the only one. */
export const showAlert = (
  title: string,
  message?: string,
  buttons: string | AlertButton[] = 'OK',
): Promise<void> =>
  new Promise((resolve) => {
    const shown = typeof buttons === 'string' ? [{ text: buttons }] : buttons;
    openDialog(
      title,
      message,
      shown.map((button) => ({
        ...button,
        onPress: () => {
          button.onPress?.();
          resolve();
        },
      })),
    );
  });
