import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { restingPlace, waitUntilAt } from './places';
import { drag, openTab, waitForFocus, walk } from './walk';

walk('a visitor who presses "Follow" signs in first, and then follows the seller', async ({ person }) => {
  const [{ page, open }, seller] = await Promise.all([person('Felix'), person('Ines', 'wide')]);
  await open('/profile/mossandclay');
  await page.getByRole('button', { name: 'Follow', exact: true }).click();
  await page.getByRole('textbox', { name: 'Phone number' }).fill('2025550109');
  await page.getByRole('button', { name: 'Next' }).click();
  const cells = page.getByTestId('login_sms_input');
  await cells.waitFor();
  const code = await page.evaluate(async () => (await (await fetch('/sms-codes/+12025550109')).json()).code);
  await cells.fill(code);
  await page.getByRole('button', { name: 'Following', exact: true }).waitFor();

  await seller.open('/@felix_moreau');
  await seller.page.getByText('Following: 8').waitFor();
  // From the browser's address bar, Tab leads to the document's first control, which is on the hidden page beneath.
  await seller.page.locator('[aria-hidden=true] input').first().focus();
  await seller.page.keyboard.up('Tab');
  await waitForFocus(seller.page.getByRole('button', { name: 'Back' }));
});

walk('the browser’s Back leaves a profile that a link has opened at its clips', async ({ person }) => {
  const { page, open } = await person('Visitor');
  await open('/profile/mossandclay/clips');
  await page.getByRole('tab', { name: 'Clips', selected: true }).waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Feed', selected: true }).waitFor();
});

walk('a viewer can open the seller’s profile after the show has ended', async ({ person }) => {
  const [{ page, open, signIn }, host] = await Promise.all([person('Marcus', 'wide'), person('Dante')]);
  await open('/discovery');
  await signIn('+12025550102');
  await open('/live_show_new-drop');
  await page.waitForFunction(() => document.title.startsWith('The new drop'));
  await page.getByText('Courtside Kicks').first().click();
  await page.getByRole('button', { name: 'Following', exact: true }).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();

  await host.open('/discovery');
  await host.signIn('+12025550112');
  await host.page.evaluate(async () => {
    const headers = { authorization: `Bearer ${await cloud.auth.currentUser?.getIdToken()}` };
    await fetch('/v1/live-streams/new-drop:finish', { method: 'POST', headers });
  });
  await page.getByText('See profile').click();
  await page.waitForURL('**/courtsidekicks');
  await page.getByRole('button', { name: 'Following', exact: true }).waitFor();
});

walk('a visitor searches a store, looks at a product and plays a clip', async ({ person }) => {
  const { page, open } = await person('Hana');
  await open('/profile/mossandclay');
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  await shown('Moon Vase').waitFor();
  await page.getByPlaceholder('Search storefront products...').fill('midnight');
  await shown('Moon Vase').waitFor({ state: 'hidden' });
  await shown('Midnight Mug').click();
  await shown('Buy Now').waitFor();
  await page.goBack();

  await openTab(page, 'Clips');
  await page.getByRole('button', { name: 'Harbor Blue in the morning sun' }).click();
  await shown('Harbor Blue in the morning sun').waitFor();
});

walk(
  'a store’s products can be scrolled into view in low windows, even after a phone is rotated',
  async ({ person }) => {
    const [{ page, open }, desk] = await Promise.all([person('Hana'), person('Felix', 'wide')]);
    // Look only in the tab's panel: a clip on the page beneath names the product too.
    const product = (at: Page) =>
      at.getByRole('tabpanel').getByText('Speckled Breakfast Mug', { exact: true });
    const bringIntoView = async (at: Page, scroll: () => Promise<void>) => {
      for (let scrolls = 0; scrolls < 10; scrolls++) {
        // The product has no bounding box while the list renders again.
        const { y, height } = (await product(at).boundingBox()) ?? { y: 0, height: 0 };
        if (height && y < (at.viewportSize()?.height ?? 0)) return;
        await scroll();
        await at.waitForTimeout(300);
      }
      assert.fail('The product did not scroll into view');
    };
    await open('/profile/mossandclay');
    await product(page).waitFor();
    for (const [width, height] of [
      [844, 390],
      [390, 844],
      [844, 390],
    ] as const) {
      await page.setViewportSize({ width, height });
      await bringIntoView(page, () => drag(page, 100, 370));
    }
    const tabs = await page.getByRole('tab', { name: 'Store' }).boundingBox();
    assert.ok(tabs && tabs.y < 250, 'The header leaves no room for the list');
    const place = await restingPlace(product(page));
    await product(page).click();
    const buy = page.getByText('Buy Now');
    await buy.waitFor();
    // The store is hidden as soon as the product's page has slid in over it.
    await product(page).waitFor({ state: 'hidden' });
    // The phone is turned and turned back. The store must have kept its scroll position.
    for (const [width, height] of [
      [390, 844],
      [844, 390],
    ] as const) {
      await page.setViewportSize({ width, height });
      // Nobody turns a phone back before the page has its new layout.
      await restingPlace(buy);
    }
    await page.goBack();
    await buy.waitFor({ state: 'detached' });
    await waitUntilAt(product(page), place);

    // A laptop whose browser zooms to 200 %.
    await desk.page.setViewportSize({ width: 683, height: 328 });
    await desk.open('/profile/mossandclay');
    await product(desk.page).waitFor();
    await desk.page.mouse.move(340, 160);
    await bringIntoView(desk.page, () => desk.page.mouse.wheel(0, 100));
    await product(desk.page).click();
    await desk.page.getByText('Buy Now').waitFor();
  },
);

walk(
  'a tap on the preview of a live show opens only the show, not the clip beneath',
  async ({ person, market }) => {
    // Remove the store reel, which would be previewed instead of the live show.
    market.documents.update('stores/mossandclay', { evergreenVideo: null });
    const { page, open } = await person('Visitor');
    await page.setViewportSize({ width: 390, height: 720 });
    await open('/mossandclay/clips');
    const preview = page.getByRole('button', { name: 'Open preview' });
    await page.getByRole('button', { name: 'Play video' }).last().waitFor();
    await preview.click({ trial: true });
    const { x, y } = await restingPlace(preview);
    await page.touchscreen.tap(x + 70, y + 60);
    await page.waitForURL('**/live_show_kiln-opening');
    await page.goBack();
    await page.getByRole('tab', { name: 'Shows' }).click({ trial: true, timeout: 5000 });
  },
);
