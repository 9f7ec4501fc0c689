import type { Page } from 'playwright-core';

/** Waits until a video plays whose URL contains `source`. */
export const waitUntilPlaying = (page: Page, source = '') =>
  page.waitForFunction(
    (name) =>
      [...document.querySelectorAll('video')].some(
        (film) => film.src.includes(name) && !film.paused && film.currentTime > 0.2,
      ),
    source,
  );
