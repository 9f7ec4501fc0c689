import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { recordVideo } from './camera';
import { waitUntilPlaying } from './waitUntilPlaying';
import { openTab, walk } from './walk';

const pressOn = (page: Page) => (name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const film = async (page: Page) => {
  await page.getByText('Add New Clip').click();
  await pressOn(page)('Select from computer');
  await recordVideo(page, { confirm: true });
};

walk(
  'a seller records a clip with products and renames it, and a buyer watches it',
  async ({ person, allowConsoleErrors }) => {
    const [seller, buyer] = await Promise.all([person('Mia'), person('Wren')]);
    const { page } = seller;
    const press = pressOn(page);
    const choose = (name: string) => page.getByRole('checkbox', { name }).last().click();
    await seller.open('/storefront');
    await seller.signIn('+12025550116');

    await openTab(page, 'Clips');
    await film(page);
    await waitUntilPlaying(page, 'blob:');
    await page.goBack();
    await page.getByText('Create Clip').waitFor({ state: 'detached' });
    assert.deepEqual(seller.dialogs.splice(0), ['Discard your changes?\nThey have not been saved.']);
    await film(page);
    await waitUntilPlaying(page, 'blob:');
    await press('Next');
    await page.getByPlaceholder('Clip Title').fill('Friends at the window');
    await choose('Barnaby');
    await press('Select More');
    await choose('Clover');
    await press('Done (2)');
    await page.getByText('Select product for clip').waitFor({ state: 'detached' });
    await press('Next');
    await page.getByText('Play', { exact: true }).last().waitFor();
    await press('Done');

    const clip = page.getByRole('button', { name: 'Friends at the window' });
    await clip.waitFor();
    // The browser's Forward brings back the form and the upload, which must close again without posting a second clip.
    // Such quick steps cancel requests.
    allowConsoleErrors(/^\[chat\] Error: The server cannot be reached/);
    for (let step = 0; step < 5; step++) await page.goForward();
    await clip.click();
    await waitUntilPlaying(page, '/files/clips/');
    await press('More');
    await press('Edit');
    await page.getByText('2/5').waitFor();
    await page.getByPlaceholder('Clip Title').fill('Waiting for rain');
    await press('Next');
    await press('Done');
    await page.getByText('Waiting for rain').waitFor();

    await buyer.open('/');
    await buyer.page.getByText('Waiting for rain').first().waitFor();
    await waitUntilPlaying(buyer.page, '/files/clips/');
    await buyer.page.getByRole('button', { name: 'Clover' }).first().click();
    await buyer.page.getByRole('button', { name: 'Buy Now' }).waitFor();
    assert.deepEqual(seller.dialogs, []);
  },
);

walk(
  'a failed clip upload can be retried, and leaves no clip in the list',
  async ({ person, allowConsoleErrors }) => {
    const { page, dialogs, open, signIn } = await person('Glow Room');
    const press = pressOn(page);
    await open('/storefront');
    await signIn('+12025550129');
    await openTab(page, 'Clips');

    allowConsoleErrors(/403/);
    let refusals = 2;
    // After these refusals, uploads get no response at all.
    await page.route('**/signed-uploads/*', async (route) => {
      if (refusals-- > 0) await route.fulfill({ status: 403 });
    });
    await film(page);
    await press('Next');
    await page.getByPlaceholder('Clip Title').fill('Lost');
    await press('Next');
    await press('Done');
    const retry = page.getByRole('button', { name: /click here to retry/ });
    await retry.waitFor();
    await page.goBack();
    await retry.waitFor({ state: 'detached' });
    await press('Back');
    await page.getByText('Make clip private').waitFor();
    assert.equal(await page.getByPlaceholder('Clip Title').inputValue(), 'Lost');
    await press('Next');
    await press('Done');
    await retry.waitFor();
    assert.deepEqual(dialogs, ['Error upload video file', 'Error upload video file']);

    await retry.click();
    await page.getByText('Uploading...').waitFor();
    const list = page.waitForResponse('**/clips/listMediabyID');
    await open('/storefront/clips');
    assert.deepEqual((await (await list).json()).items, []);
    await page.getByText('Add New Clip').waitFor();
  },
);
