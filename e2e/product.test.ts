import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { waitUntilPlaying } from './waitUntilPlaying';
import { walk } from './walk';

const uid = (page: Page) => page.evaluate(() => cloud.auth.currentUser?.uid);
const seen = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const goBack = (page: Page) => page.getByLabel('Back').filter({ visible: true }).last().click();

walk('a visitor chooses variant and quantity, and stays the same guest at checkout', async ({ person }) => {
  const { page, open, dialogs } = await person('Visitor');
  await open('/products/juniperandhide/market-tote');
  await seen(page, '$34.00 - $39.00').waitFor();
  assert.equal(await page.title(), 'Market Tote - Zezozoredaz');
  await page.getByLabel('Show the picture on the whole screen').first().click();
  const picture = page.getByRole('dialog').getByLabel('Close');
  await picture.waitFor();
  await page.goBack();
  await picture.waitFor({ state: 'detached' });
  await seen(page, 'Buy Now').click();
  await seen(page, 'Select a variant').waitFor();

  await seen(page, 'Plum').click();
  assert.ok(
    await page.getByRole('radio', { name: 'Medium' }).isDisabled(),
    '"Medium" can be selected, although it is sold out in plum',
  );
  await seen(page, 'Small').click();
  await seen(page, '$34.00').waitFor();
  await page.getByLabel('More').click();
  assert.ok(
    await page.getByLabel('More').isDisabled(),
    'a third bag can be selected, although only two are in stock',
  );
  await page.getByLabel('Quantity').fill('');
  await seen(page, 'Buy Now').click();
  await page.getByLabel('Quantity').fill('2');
  assert.deepEqual(dialogs, ['Please select the quantity to continue!']);

  await seen(page, 'Buy Now').click();
  await seen(page, 'Purchase').waitFor();
  const guest = await uid(page);
  assert.ok(guest, 'the visitor was not signed in as a guest');
  await goBack(page);
  await seen(page, 'Buy Now').click();
  await seen(page, 'Purchase').waitFor();
  assert.equal(await uid(page), guest);
  await goBack(page);
  await seen(page, 'Buy Now').waitFor();
  await goBack(page);
  await page.waitForFunction(() => !cloud.auth.currentUser);
});

walk('a product that the host removes from the show can no longer be bought', async ({ person }) => {
  const [buyer, host] = await Promise.all([person('Buyer'), person('Ines', 'wide')]);
  await buyer.open('/live_show_kiln-opening?present=listing_moon-vase');
  await seen(buyer.page, 'Buy Now').waitFor();
  await host.open('/live_show_kiln-opening?present=listing_orchard-bowl');
  await seen(host.page, 'Buy Now').waitFor();
  await host.signIn('+12025550111');
  await seen(host.page, 'Auction').waitFor();
  await host.page.evaluate(() =>
    cloud.firestore().doc('liveStreams/kiln-opening/listings/moon-vase').delete(),
  );
  await buyer.page.getByRole('button', { name: 'Buy Now', disabled: true }).waitFor();
});

walk('the seller’s reel does not cover the sizes, and can be closed in a low window', async ({ person }) => {
  const { page, open } = await person('Visitor', 'wide');
  await page.setViewportSize({ width: 1366, height: 657 });
  await open('/products/courtsidekicks/skyline-high');
  await waitUntilPlaying(page, '/media/');
  await page.getByRole('radio', { name: 'US 9' }).click({ timeout: 5000 });
  const reel = page.getByRole('button', { name: 'Open preview' });
  await reel.waitFor();
  await page.setViewportSize({ width: 390, height: 844 });
  await reel.click({ trial: true, timeout: 5000 });
  await page.setViewportSize({ width: 683, height: 328 });
  await page.getByRole('button', { name: 'Close preview' }).click({ timeout: 5000 });
  await reel.waitFor({ state: 'detached' });
});
