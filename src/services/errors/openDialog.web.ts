import type { AlertButton } from './openDialog';

/** By then the next page has come, or the browser has stayed: a link to the mail program leads nowhere. */
const TIME_TO_LEAVE = 5000;

let leftAt = Number.NEGATIVE_INFINITY;
window.addEventListener('beforeunload', () => {
  leftAt = performance.now();
});

/** A browser dialog has "OK", and "Cancel" when there is a choice. */
const open = (text: string, buttons: AlertButton[]) => {
  if (buttons.length < 2) {
    window.alert(text);
    buttons[0]?.onPress?.();
    return;
  }
  const dismiss = buttons.find(({ style }) => style === 'cancel') ?? buttons[0];
  const confirm = buttons.findLast((button) => button !== dismiss);
  (window.confirm(text) ? confirm : dismiss)?.onPress?.();
};

export const openDialog = (title: string, message: string | undefined, buttons: AlertButton[]) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  // Leaving a page breaks off its requests, which is no news. A dialog would stop the next page's timers in Firefox.
  const wait = leftAt + TIME_TO_LEAVE - performance.now();
  if (wait > 0) setTimeout(open, wait, text, buttons);
  else open(text, buttons);
};
