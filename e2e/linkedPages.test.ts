import assert from 'node:assert/strict';
import { walk } from './walk';

walk(
  'a visitor can leave a page that was opened by its URL, even if the URL is wrong',
  async ({ person }) => {
    const { page, open, dialogs } = await person('Visitor');
    const reachesHome = async () => {
      await page.waitForURL((url) => url.pathname === '/');
      await page.getByRole('tab', { name: 'Feed' }).waitFor();
    };
    await open('/mossandclay/about');
    await page.getByText('Store Categories').waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('tab', { name: 'Clips' }).waitFor();
    await page.waitForURL('**/mossandclay');

    for (const path of ['/review/never-was', '/zqClips/mossandclay/glaze-in-the-sun']) {
      await open(path);
      await page.getByText(path.startsWith('/review') ? 'Oops!' : 'Harbor Blue in the morning sun').waitFor();
      await page.getByRole('button', { name: 'Close' }).click();
      await reachesHome();
    }

    const told = page.waitForEvent('dialog');
    await open('/nonsense');
    await told;
    await reachesHome();
    assert.match(dialogs.join(), /^Sorry, but the resource/);
  },
);
