import { useEffect } from 'react';
import type { useDialogName as onPhones } from './useDialogName';

const headings = ':is(h1, h2, h3, h4, h5, h6, [role=heading])';
/** Headings that are no titles: those of covered pages, and those in buttons that expand a section. */
const notTitles = '[aria-hidden=true], [inert], button';

/** Names a dialog after the title of the page in it. The title may load late, and changes with the page. */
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
