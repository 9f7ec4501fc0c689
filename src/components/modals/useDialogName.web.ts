import { useEffect } from 'react';
import type { useDialogName as onPhones } from './useDialogName';

const headings = ':is(h1, h2, h3, h4, h5, h6, [role=heading])';
/** Pages beneath the present one, and buttons that open a part of it. */
const notTitles = '[aria-hidden=true], [inert], button';

/** Names a dialog after the title of the page in it, which may come late, and change as one goes on. */
export const useDialogName: typeof onPhones = (dialog) =>
  useEffect(() => {
    const box: unknown = dialog?.current;
    if (!(box instanceof HTMLElement) || box.hasAttribute('aria-label')) return;
    const takeName = () => {
      const titles = [...box.querySelectorAll(headings)];
      const title = titles.find((heading) => !heading.closest(notTitles))?.textContent;
      if (title) box.setAttribute('aria-label', title);
    };
    takeName();
    const changes = new MutationObserver(takeName);
    changes.observe(box, { childList: true, characterData: true, subtree: true });
    return () => {
      changes.disconnect();
      box.removeAttribute('aria-label');
    };
  }, [dialog]);
