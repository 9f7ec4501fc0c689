import type { AlertButton } from './openDialog';

/** By then the next page has come, or none will: a download or a link to the mail program leaves this one as it is. */
const TIME_TO_LEAVE = 5000;

let leftAt = Number.NEGATIVE_INFINITY;
window.addEventListener('beforeunload', () => {
  leftAt = performance.now();
});

/** A browser dialog has "OK", and "Cancel" when there is a choice. */
export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  // Requests fail as the browser leaves their page, which is no news. In Firefox a dialog can then stop the next page's
  // timers for good.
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
