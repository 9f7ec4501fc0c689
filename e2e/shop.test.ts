import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { restingPlace, waitUntilAt } from './places';
import { waitForFocus, walk } from './walk';

const product = (page: Page, name: string) => page.getByRole('button', { name });
/** The products of the grid in their order. */
const names = async (page: Page) => {
  const labels = await page
    .getByRole('button', { name: /, \$/ })
    .evaluateAll((cells) => cells.map((cell) => cell.getAttribute('aria-label') ?? ''));
  return labels.map((label) => label.split(',')[0]);
};

walk('a buyer finds a product in the shop, and returns to the same scroll position', async ({ person }) => {
  const { page, open } = await person('Buyer');
  const search = '**/v2/public-listings:search?*';
  await page.route(search, (route) => route.fulfill({ body: 'Back in a minute' }));
  await open('/shop');
  await page.getByText('Oops! Something went wrong!').waitFor();
  await page.unroute(search);
  await page.getByRole('button', { name: 'Retry' }).click();
  await product(page, 'Speckled Breakfast Mug').waitFor();

  const vase = product(page, 'Moon Vase');
  await vase.evaluate((cell) => {
    cell.scrollIntoView();
    // The browser notifies the list of the scrolling only in the next frame.
    return new Promise(requestAnimationFrame);
  });
  await page.setViewportSize({ width: 844, height: 390 });
  await page.getByRole('banner').getByPlaceholder('Search').waitFor();
  await page.waitForFunction(() => {
    const cell = document.querySelector('[aria-label^="Moon Vase"]')?.getBoundingClientRect();
    return cell && cell.top >= 0 && cell.top < innerHeight;
  });
  await page.setViewportSize({ width: 390, height: 844 });

  await page.getByRole('tab', { name: 'Home & Ceramics' }).click();
  await page.waitForURL('**/shop/home');
  await vase.waitFor();
  await product(page, 'Skyline High Top').waitFor({ state: 'detached' });
  const [first = ''] = await names(page);
  const top = await product(page, first).boundingBox();
  assert.ok(top && top.y > 0, 'the new category is not scrolled to its top');

  await page.getByRole('button', { name: 'Search' }).click();
  const words = page.getByPlaceholder('Product names, stores, etc.');
  await words.fill('mug');
  await page.getByText('Suggestions').waitFor();
  await words.press('Enter');
  await vase.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Sort' }).click();
  await page.getByRole('radio', { name: 'Price Low to High' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByText('Sort Products').waitFor({ state: 'detached' });
  await product(page, 'Copper Kettle Mug').waitFor();
  assert.deepEqual(await names(page), [
    'Copper Kettle Mug',
    'First Snow Mug',
    'Speckled Breakfast Mug',
    'Midnight Mug',
  ]);

  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('button', { name: 'Clear' }).click();
  await page.getByRole('button', { name: 'Search', exact: true }).last().click();
  const bowl = product(page, 'Orchard Bowl');
  await bowl.scrollIntoViewIfNeeded();
  const place = await restingPlace(bowl);
  await bowl.click();
  await page.waitForURL('**/products/mossandclay/orchard-bowl');
  await page.getByText('Buy Now').waitFor();
  await page.goBack();
  await page.getByText('Buy Now').waitFor({ state: 'detached' });
  await waitUntilAt(bowl, place);
  const { y = 0, height = 0 } = (await page.getByRole('tab', { name: 'Shop' }).boundingBox()) ?? {};
  assert.equal(y + height, page.viewportSize()?.height, 'the tab bar is not at the bottom of the window');
});

walk('in a wide window, the app opens on the shop, and the header searches it', async ({ person }) => {
  const { page, open } = await person('Buyer', 'wide');
  await open('/');
  await page.waitForURL('**/shop');
  await product(page, 'Saddle Satchel').waitFor();
  const words = page.getByPlaceholder('Search');
  await words.fill('anchor');
  await words.press('Enter');
  await page.getByText('Your search "anchor" does not match any products.', { exact: false }).waitFor();

  await page.getByRole('button', { name: 'Clear' }).click();
  await product(page, 'Saddle Satchel').click();
  await page.getByText('Buy Now').waitFor();
});

walk('a buyer can use the sort dialog, a product and a link with the keyboard alone', async ({ person }) => {
  const { page, open } = await person('Buyer', 'wide');
  const { keyboard } = page;
  await open('/shop');
  const chip = page.getByRole('tab', { name: 'Home & Ceramics' });
  await chip.press('Enter');
  await page.waitForURL('**/shop/home');
  await product(page, 'Skyline High Top').waitFor({ state: 'detached' });
  await waitForFocus(chip);

  const sort = page.getByRole('button', { name: 'Sort' });
  await sort.press('Enter');
  const cheapest = page.getByRole('radio', { name: 'Price Low to High' });
  await cheapest.waitFor();
  await keyboard.press('Shift+Tab');
  await waitForFocus(page.getByRole('button', { name: 'Apply' }));
  for (const key of ['Tab', 'Shift+Tab', 'Shift+Tab', 'Shift+Tab', 'Space']) await keyboard.press(key);
  await waitForFocus(cheapest.and(page.getByRole('radio', { checked: true })));
  await keyboard.press('Escape');
  await waitForFocus(sort);

  // Of two dialogs Escape closes the upper one.
  const vase = product(page, 'Moon Vase');
  await vase.press('Enter');
  const share = page.getByRole('button', { name: 'Share' });
  await share.press('Enter');
  await waitForFocus(page.getByRole('dialog').filter({ hasText: 'Copy' }));
  await keyboard.press('Escape');
  await waitForFocus(share);
  await keyboard.press('Escape');
  await waitForFocus(vase);

  await page.getByRole('link', { name: 'Search' }).press('Enter');
  await page.waitForURL('**/search**');
});
