import type { Page } from 'playwright-core';
import { walk } from './walk';

const isPlaying = (page: Page) =>
  page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some((film) => !film.paused && film.currentTime > 0.2),
  );
const swipe = (page: Page) => page.mouse.wheel(0, 700);

walk('a visitor swipes from a clip to a live show, and buys from neither yet', async ({ person }) => {
  const { page, open } = await person('Visitor');
  await open('/');
  await page.getByText('Harbor Blue in the morning sun').waitFor();
  await isPlaying(page);
  await page.getByRole('button', { name: 'Unmute' }).first().click();
  await page.getByRole('button', { name: 'Mute' }).first().waitFor();

  await page.mouse.move(195, 400);
  await swipe(page);
  await page.getByRole('button', { name: 'Watch Live Show' }).click();
  await page.waitForURL('**/live_show_*');
});
