import { frontDialog, isWithinReach } from './reach';

/**
 * Elements that had the focus, latest last. If the element that opened a dialog is gone, an earlier one gets the focus
 * back.
 */
let trail: HTMLElement[] = [];

export const recordFocus = ({ target }: FocusEvent) => {
  if (target instanceof HTMLElement)
    trail = [...trail.filter((earlier) => earlier !== target && earlier.isConnected), target];
};

const latestIn = (area: Element) =>
  trail.findLast((element) => area.contains(element) && isWithinReach(element));

/** Moves the focus into an area: to the element there that had it last, or else to the area itself. */
export const takeFocus = (area: HTMLElement) => {
  area.tabIndex = -1;
  area.style.outline = 'none';
  const dialog = frontDialog();
  if (!dialog || dialog.contains(area)) (latestIn(area) ?? area).focus({ preventScroll: true });
};

/** Whether the element that had the focus is gone from the screen, or covered. */
const isFocusLost = () => {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || !isWithinReach(activeElement);
};

/** For an area that the user didn't open: takes the focus only if no other element has it. */
export const takeLostFocus = (area: HTMLElement) => {
  if (isFocusLost()) takeFocus(area);
};

export const giveFocusBack = () => {
  if (isFocusLost()) latestIn(document.body)?.focus({ preventScroll: true });
};
