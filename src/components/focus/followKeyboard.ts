import { recordFocus } from './focusTrail';
import { frontDialog, isWithinReach } from './reach';

/** How each of the app's dialogs is dismissed. */
export const dismissals = new WeakMap<Element, () => void>();

/** React Native for Web leaves these keys to the browser, which knows them only on its own elements. */
const clickOn = (controls: string) => (event: KeyboardEvent) => {
  const { target } = event;
  if (!(target instanceof HTMLElement) || !target.matches(controls) || target.matches('a[href], input'))
    return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) target.click();
};

const dismissFrontDialog = ({ repeat, target }: KeyboardEvent) => {
  // The browser's calendar may be open, and goes with the focus.
  if (target instanceof HTMLInputElement && target.type === 'date') return target.blur();
  const dialog = frontDialog();
  if (dialog && !repeat) dismissals.get(dialog)?.();
};

const tabStops = () =>
  [
    ...document.querySelectorAll<HTMLElement>('[tabindex], a[href], button, input, select, textarea, iframe'),
  ].filter((stop) => stop.tabIndex >= 0 && !stop.matches(':disabled'));

/** Steps over what is covered, and round and round in a dialog. */
const keepTabWithinReach = (event: KeyboardEvent) => {
  const dialog = frontDialog();
  const from = document.activeElement ?? document.body;
  const stops = event.shiftKey ? tabStops().reverse() : tabStops();
  const way = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  const ahead = stops.filter((stop) => from.compareDocumentPosition(stop) & way);
  const isOpen = (stop: Element) => isWithinReach(stop, dialog);
  const isAstray = stops.some((stop) => stop === from && !isOpen(stop));
  // Where it can, the browser takes the step: it knows the parts of a date field, and the way out of the page.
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

/** Makes the whole app work by keyboard in a browser. A control needs only its role for that. */
export const followKeyboard = () => {
  document.addEventListener('focusin', recordFocus);
  // On the way down: text fields and touchables let no key travel up.
  document.addEventListener('keydown', (event) => !event.isComposing && keys.get(event.key)?.(event), true);
  // From its address field a browser steps to whatever comes first, covered or not. Here that key only comes up.
  document.addEventListener('keyup', (event) => event.key === 'Tab' && keepTabWithinReach(event), true);
};
