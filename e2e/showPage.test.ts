import assert from 'node:assert/strict';
import { walk } from './walk';

walk('a seller’s link opens the live show, and the store once the show is over', async ({ person }) => {
  const [viewer, host] = await Promise.all([person('Viewer'), person('Dante', 'wide')]);
  await viewer.open('/CourtsideKicks');
  await viewer.page.waitForFunction(() => document.title.startsWith('The new drop, sizes 6 to 12 | '));

  await host.open('/discovery');
  await host.signIn('+12025550112');
  const status = await host.page.evaluate(async () => {
    const headers = { authorization: `Bearer ${await cloud.auth.currentUser?.getIdToken()}` };
    return (await fetch('/v1/live-streams/new-drop:finish', { method: 'POST', headers })).status;
  });
  assert.ok(status < 300, `ending the show failed with status ${status}`);
  await viewer.page.waitForFunction(() => document.title.startsWith('Courtside Kicks | '));
});

walk('the page of a missing show has a message and a button back to the feed', async ({ person }) => {
  const { page, open } = await person('Lost');
  await open('/live_show_never-was');
  await page.getByText('This show does not exist').waitFor();
  await page.getByText('Try again').click();
  await page.getByRole('tab', { name: 'Feed' }).waitFor();
});
