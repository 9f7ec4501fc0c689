import type { AlertButton } from './openDialog';

/**
 * In ms after `beforeunload`. By then the next page has loaded, or this page stays: downloads and e-mail links fire
 * that event too.
 */
const TIME_TO_LEAVE = 5000;

let leftAt = Number.NEGATIVE_INFINITY;
window.addEventListener('beforeunload', () => {
  leftAt = performance.now();
});

/**
 * Opens a browser dialog, which can't show the buttons' texts. If there is a choice, "Cancel" stands for the cancel
 * button, or else for the first one, and "OK" for the last of the others.
 */
export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  // Requests fail when the browser leaves their page, which needs no message. In Firefox, a dialog at that moment can
  // also stop the next page's timers for good.
  const wait = leftAt + TIME_TO_LEAVE - performance.now();
  if (wait > 0) {
    setTimeout(openDialog, wait, title, message, buttons);
    return;
  }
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
