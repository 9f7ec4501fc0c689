import { recordFocus } from './focusTrail';
import { frontDialog, isWithinReach } from './reach';

/** For each of the app's dialogs, the function that dismisses it. */
export const dismissals = new WeakMap<Element, () => void>();

/**
 * Clicks the focused control. For these keys and roles, React Native for Web relies on the browser, which handles only
 * native elements.
 */
const clickOn = (controls: string) => (event: KeyboardEvent) => {
  const { target } = event;
  if (!(target instanceof HTMLElement) || !target.matches(controls) || target.matches('a[href], input'))
    return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) target.click();
};

const dismissFrontDialog = ({ repeat, target }: KeyboardEvent) => {
  // The browser's date picker may be open: it closes when the field loses the focus.
  if (target instanceof HTMLInputElement && target.type === 'date') return target.blur();
  const dialog = frontDialog();
  if (dialog && !repeat) dismissals.get(dialog)?.();
};

const tabStops = () =>
  [
    ...document.querySelectorAll<HTMLElement>('[tabindex], a[href], button, input, select, textarea, iframe'),
  ].filter((stop) => stop.tabIndex >= 0 && !stop.matches(':disabled'));

/** Makes Tab skip covered elements, and stay inside an open dialog. */
const keepTabWithinReach = (event: KeyboardEvent) => {
  const dialog = frontDialog();
  const from = document.activeElement ?? document.body;
  const stops = event.shiftKey ? tabStops().reverse() : tabStops();
  const way = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  const ahead = stops.filter((stop) => from.compareDocumentPosition(stop) & way);
  const isOpen = (stop: Element) => isWithinReach(stop, dialog);
  const isAstray = stops.some((stop) => stop === from && !isOpen(stop));
  // Let the browser move the focus where possible: it can also tab through the parts of a date field, and out of the
  // page.
  if (!isAstray && (event.type === 'keyup' || (ahead[0] ? isOpen(ahead[0]) : !dialog))) return;
  event.preventDefault();
  (ahead.find(isOpen) ?? stops.find(isOpen))?.focus();
};

const keys = new Map([
  ['Enter', clickOn('[role=link]')],
  [' ', clickOn('[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]')],
  ['Escape', dismissFrontDialog],
  ['Tab', keepTabWithinReach],
]);

/** Makes the whole app work by keyboard in a browser. For this, a control only needs its `role`. */
export const followKeyboard = () => {
  document.addEventListener('focusin', recordFocus);
  // In the capture phase: text fields and touchables stop key events from bubbling.
  document.addEventListener('keydown', (event) => !event.isComposing && keys.get(event.key)?.(event), true);
  // Tab from the address bar focuses the page's first element, even a covered one. The page gets only the keyup then.
  document.addEventListener('keyup', (event) => event.key === 'Tab' && keepTabWithinReach(event), true);
};
