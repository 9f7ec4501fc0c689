import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { until } from './until';

/** Returns the names of controls that users can't scroll into the window, although a Playwright click reaches them. */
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
          // A transform keeps closed sheets below the window.
          if (Math.abs(new DOMMatrix(transform).f) > 20) return false;
          const scrolls = /auto|scroll/.test(overflowY) && box.scrollHeight > box.clientHeight + 1;
          if (scrolls && start < innerHeight - 20 && end > 20) return false;
        }
        return true;
      })
      .map((control) => control.ariaLabel || control.textContent || control.getAttribute('placeholder')),
  );

/** Fails if controls can't be scrolled into the window. While a page opens, they have a second to move in. */
export const staysWithinReach = async (page: Page) => {
  const early = await unreachable(page);
  if (!early.length) return;
  await page.waitForTimeout(1000);
  const late = await unreachable(page);
  assert.deepEqual(
    early.filter((name) => late.includes(name)),
    [],
    `controls that cannot be scrolled into view at ${page.url()}`,
  );
};

/** Presses a control, after checking that every control of its page can be reached. */
export const pressWithinReach = async (control: Locator) => {
  await control.waitFor();
  await staysWithinReach(control.page());
  await control.click();
};

/** Whether the control's middle is visible and uncovered. A click by Playwright would also scroll what users can't. */
export const isInView = (control: Locator) =>
  control.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });

export const comesIntoView = (control: Locator) =>
  until(`${control} to be in view`, async () => (await isInView(control)) || undefined);
