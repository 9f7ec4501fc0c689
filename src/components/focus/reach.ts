/** Navigators keep the pages beneath the present one in the document, and only mark them as hidden. */
export const isOnView = (element: Element) =>
  element.getClientRects().length > 0 &&
  !element.closest('[aria-hidden=true], [inert]') &&
  getComputedStyle(element).visibility === 'visible';

/** The dialog or menu that lies over everything else in the browser's window. */
export const frontDialog = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal=true], [role=menu]')].findLast(isOnView);

/** Whether the focus may stand on an element at this moment. */
export const isWithinReach = (element: Element, dialog = frontDialog()) =>
  (dialog ?? document).contains(element) && isOnView(element);
