import { type AlertButton, openDialog } from './openDialog';

/**
 * Shows the platform's alert; fulfils once a button is pressed.
 * A text names its one button. A list gives the buttons, whose `onPress` runs.
 */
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
