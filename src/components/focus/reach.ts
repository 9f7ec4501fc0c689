/** Whether an element is visible. Navigators keep covered pages in the document, and only mark them as hidden. */
export const isOnView = (element: Element) =>
  element.getClientRects().length > 0 &&
  !element.closest('[aria-hidden=true], [inert]') &&
  getComputedStyle(element).visibility === 'visible';

/** The dialog or menu that lies over everything else in the browser's window. */
export const frontDialog = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal=true], [role=menu]')].findLast(isOnView);

/** Whether an element can take the focus now: it is visible and, if a dialog is open, inside that dialog. */
export const isWithinReach = (element: Element, dialog = frontDialog()) =>
  (dialog ?? document).contains(element) && isOnView(element);
