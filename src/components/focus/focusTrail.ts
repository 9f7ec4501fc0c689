import { frontDialog, isWithinReach } from './reach';

/** What has had the focus, the latest last. What opened a dialog may be gone when it closes: then an earlier one serves. */
let trail: HTMLElement[] = [];

export const recordFocus = ({ target }: FocusEvent) => {
  if (target instanceof HTMLElement)
    trail = [...trail.filter((earlier) => earlier !== target && earlier.isConnected), target];
};

const latestIn = (area: Element) =>
  trail.findLast((element) => area.contains(element) && isWithinReach(element));

/** Moves the focus into an area: to where it last stood there, or to the area as a whole. */
export const takeFocus = (area: HTMLElement) => {
  area.tabIndex = -1;
  area.style.outline = 'none';
  const dialog = frontDialog();
  if (!dialog || dialog.contains(area)) (latestIn(area) ?? area).focus({ preventScroll: true });
};

/** What held it has gone from the screen, or is covered. */
const isFocusLost = () => {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || !isWithinReach(activeElement);
};

/** For an area that nobody has asked for: it leaves the focus to whatever else holds it. */
export const takeLostFocus = (area: HTMLElement) => {
  if (isFocusLost()) takeFocus(area);
};

export const giveFocusBack = () => {
  if (isFocusLost()) latestIn(document.body)?.focus({ preventScroll: true });
};
