import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

/** The names of the controls that neither a finger nor a wheel brings into the window. A driver's click reaches them all the same. */
const unreachable = (page: Page) =>
  page.evaluate(() =>
    [
      ...document.querySelectorAll<HTMLElement>(
        'a[href], button, input, textarea, [role=button], [role=radio]',
      ),
    ]
      .filter((control) => {
        const { top, bottom, left, right, width, height } = control.getBoundingClientRect();
        if (!width || !height || right <= 0 || left >= innerWidth || (top < innerHeight && bottom > 0))
          return false;
        if (!control.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
        if (control.closest('[inert], [aria-hidden=true]')) return false;
        for (let box = control.parentElement; box; box = box.parentElement) {
          const { overflowY, transform } = getComputedStyle(box);
          const { top: start, bottom: end } = box.getBoundingClientRect();
          // A closed sheet waits below the window.
          if (Math.abs(new DOMMatrix(transform).f) > 20) return false;
          const scrolls = /auto|scroll/.test(overflowY) && box.scrollHeight > box.clientHeight + 1;
          if (scrolls && start < innerHeight - 20 && end > 20) return false;
        }
        return true;
      })
      .map((control) => control.ariaLabel || control.textContent || control.getAttribute('placeholder')),
  );

/** Fails with the names of what can't be pressed. What lies outside only while a page opens has a second to come in. */
export const staysWithinReach = async (page: Page) => {
  const early = await unreachable(page);
  if (!early.length) return;
  await page.waitForTimeout(1000);
  const late = await unreachable(page);
  assert.deepEqual(
    early.filter((name) => late.includes(name)),
    [],
    `out of reach at ${page.url()}`,
  );
};

/** Presses it on a page of which nothing is out of reach. */
export const pressWithinReach = async (control: Locator) => {
  await control.waitFor();
  await staysWithinReach(control.page());
  await control.click();
};

/** Whether its middle is in view, with nothing over it. A driver's click proves less: it scrolls hidden boxes, too. */
export const isInView = (control: Locator) =>
  control.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
