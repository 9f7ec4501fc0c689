import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { failRequests, openTab, pressTwice, walk } from './walk';

const seen = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

const openCheckout = async (page: Page) => {
  await pressTwice(seen(page, 'Buy Now'), seen(page, 'Confirm'));
  await seen(page, 'Total').locator('..').getByText('$').waitFor();
};
/** Presses "Buy Now" and "Confirm". The page with the result opens next. */
const buy = async (page: Page) => {
  await openCheckout(page);
  await seen(page, 'Confirm').click();
};

walk('a buyer who orders again after a lost response is charged only once', async (world) => {
  const { person, market, allowConsoleErrors } = world;
  allowConsoleErrors(/ERR_FAILED/);
  const { page, open, signIn } = await person('Ada');
  await open('/products/cuddlepost/barnaby-bear');
  const uid = await signIn('+12025550101');
  const orders = () => market.documents.list('orders', { where: [['buyerId', '==', uid]] }).length;
  const before = orders();

  await openCheckout(page);
  // Without a connection, the scripts of further pages can't load either.
  const arrive = await failRequests(page, '**/{v2/orders,static/js/**}');
  await seen(page, 'Confirm').click();
  await seen(page, 'Oops!').waitFor();
  await arrive();
  await seen(page, 'Done').click();
  await openTab(page, 'Shop');
  await page.getByRole('button', { name: 'Barnaby the Bear' }).click();
  await openCheckout(page);
  const comeBack = await failRequests(page, '**/static/js/**');
  await seen(page, 'Confirm').click();
  await seen(page, 'Already ordered').waitFor();
  await comeBack();
  assert.equal(orders(), before + 1);
  await seen(page, 'Done').click();

  // The response is only slow, and the buyer reloads the page before it arrives.
  await open('/products/cuddlepost/barnaby-bear');
  const arrived = new Promise((resolve) => page.route('**/v2/orders', (route) => resolve(route.fetch())));
  await buy(page);
  await arrived;
  await page.reload();
  await page.unroute('**/v2/orders');
  await buy(page);
  await seen(page, 'Already ordered').waitFor();
  assert.equal(orders(), before + 2);

  // The response arrives after the buyer has closed the product, or has opened its seller's page on top. Each function
  // leaves the product in one of these ways, and returns the button that opens it again.
  const leavings = [
    async () => {
      await page.goBack();
      await seen(page, 'Buy Now').waitFor({ state: 'detached' });
      return page.getByRole('button', { name: 'Barnaby the Bear' });
    },
    async () => {
      await seen(page, 'Cuddle Post').last().click();
      const bear = page.locator('[tabindex="0"]', { hasText: /^\$[\d.]+Barnaby the Bear$/ });
      await bear.waitFor();
      return bear;
    },
  ];
  for (const [index, leave] of leavings.entries()) {
    await seen(page, 'Done').click();
    await openTab(page, 'Shop');
    await page.getByRole('button', { name: 'Barnaby the Bear' }).click();
    const held = new Promise<() => Promise<void>>((resolve) =>
      page.route('**/v2/orders', async (route) => {
        const response = await route.fetch();
        resolve(() => route.fulfill({ response }));
      }),
    );
    await buy(page);
    const answer = await held;
    await page.goBack();
    await seen(page, 'Buy Now').waitFor();
    const bear = await leave();
    const answered = page.waitForResponse('**/v2/orders');
    await answer();
    await answered;
    await page.unroute('**/v2/orders');
    await bear.click();
    await buy(page);
    await seen(page, 'Already ordered').waitFor();
    assert.equal(orders(), before + 3 + index);
  }
});
