import type { Page } from 'playwright-core';

/** Waits until a video plays whose URL contains `source`. */
export const waitUntilPlaying = (page: Page, source = '') =>
  page.waitForFunction(
    (name) =>
      [...document.querySelectorAll('video')].some(
        (video) => video.src.includes(name) && !video.paused && video.currentTime > 0.2,
      ),
    source,
  );
