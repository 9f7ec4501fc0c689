import assert from 'node:assert/strict';
import { waitUntilPlaying } from './waitUntilPlaying';
import { type Person, walk } from './walk';

const seesHost = ({ page }: Person) =>
  page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some(
      ({ srcObject, videoWidth, paused }) => srcObject && videoWidth > 0 && !paused,
    ),
  );

walk('a buyer sees a preview until the seller goes live, and then the host', async ({ person }) => {
  const [host, viewer] = await Promise.all([person('Mia'), person('Marcus')]);
  await Promise.all([host.open('/me'), viewer.open('/discovery')]);
  await Promise.all([host.signIn('+12025550116'), viewer.signIn('+12025550102')]);

  await host.page.getByRole('button', { name: 'Start a Live Show' }).click();
  await host.page.getByRole('radio', { name: 'Barnaby and friends move out' }).click();
  await host.page.getByPlaceholder('Show title').fill('Bears before bedtime');
  const next = host.page.getByRole('button', { name: 'Next' });
  const { y = Number.NaN, height = 0 } = (await next.boundingBox()) ?? {};
  assert.ok(y + height <= 844, '"Next" is below the edge of the window');
  await next.click();
  await host.page.getByRole('button', { name: 'Continue' }).click();
  await seesHost(host);
  await viewer.open('/upcoming_show_barnaby-and-friends');
  await waitUntilPlaying(viewer.page, 'barnaby-and-friends');
  await host.page.getByRole('button', { name: 'Go Live' }).click();
  await host.page.getByText('GO', { exact: true }).waitFor();
  await waitUntilPlaying(viewer.page, 'barnaby-and-friends');
  await host.page.getByPlaceholder('Say something...').waitFor();
  await seesHost(viewer);

  await viewer.open('/discovery');
  await viewer.page.getByLabel('Cuddle Post: Bears before bedtime').first().click();
  await viewer.page.waitForURL('**/live_show_*');
  await seesHost(viewer);

  await host.page.goBack();
  await host.page.waitForURL('**/storefront');
});
