import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { dropLine, walk } from './walk';

const seen = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).last();
const smsCode = async (page: Page, phoneNumber: string) =>
  page.evaluate(async (number) => (await (await fetch(`/sms-codes/${number}`)).json()).code, phoneNumber);
const accountOf = (page: Page) =>
  page.evaluate(async () => {
    const { currentUser } = cloud.auth;
    const { claims } = (await currentUser?.getIdTokenResult()) ?? {};
    return { uid: currentUser?.uid, isGuest: claims?.isGuest === true };
  });

const openCheckout = async (page: Page) => {
  await seen(page, 'Buy Now').click();
  await seen(page, 'Complete Purchase').waitFor();
};

walk('a visitor buys as a guest, whatever happens to the answer, and keeps the purchase', async (world) => {
  const { person, market, expectComplaints } = world;
  expectComplaints(/ERR_FAILED/);
  const { page, open } = await person('Vera');
  const fill = async (fields: Record<string, string>) => {
    for (const [label, text] of Object.entries(fields)) await field(page, label).fill(text);
  };
  const enterAddress = async () => {
    await fill({ 'Phone number': '3125550142', Email: 'vera@example.com' });
    await seen(page, 'Add address').click();
    await fill({ 'First Name': 'Vera', 'Last Name': 'Stone', 'Address Line 1': '1 Lake Shore Dr' });
    await fill({ City: 'Chicago', 'ZIP Code': '60611' });
    await seen(page, 'Select State').click();
    await seen(page, 'IL - Illinois').click();
    await seen(page, 'Save').click();
    await seen(page, 'Vera Stone').waitFor();
  };
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  const guest = await accountOf(page);
  assert.ok(guest.isGuest);
  await enterAddress();
  await seen(page, 'Enter Card Details').click();
  await fill({
    'Name on card': 'Vera Stone',
    'Card number': '4242424242424242',
    'MM/YY': '12/99',
    CVC: '123',
  });
  await seen(page, 'Billing Address to be same as Shipping Address?').click();
  await seen(page, 'Save').click();
  await seen(page, '**** 4242').waitFor();

  const ordersBefore = market.documents.list('orders').length;
  const arrive = await dropLine(page, '**/v2/orders');
  await seen(page, 'Complete Purchase').click();
  await seen(page, 'Oops!').waitFor();
  await arrive();
  await seen(page, 'Done').click();
  await seen(page, 'Oops!').waitFor({ state: 'detached' });
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  await enterAddress();
  await seen(page, 'Enter Card Details').click();
  await seen(page, 'Visa (****4242)').click();
  await seen(page, '**** 4242').waitFor();

  await seen(page, 'I want to sign up for a Zezozoredaz account.').click();
  await seen(page, 'Complete Purchase').dblclick();
  await seen(page, 'Confirm Its You').waitFor();
  // Paid already: whoever goes back here must not come to the checkout.
  await seen(page, 'Cancel').click();
  await page.getByText(/^Your Order#/).waitFor();
  await seen(page, 'Already ordered').waitFor();
  assert.equal(await seen(page, 'Complete Purchase').count(), 0);
  assert.equal(market.documents.list('orders').length, ordersBefore + 1);

  await seen(page, 'Create My Account').click();
  await seen(page, 'Confirm Its You').waitFor();
  await field(page, 'Code').fill(await smsCode(page, '+13125550142'));
  await seen(page, 'Success!').waitFor();
  assert.deepEqual(await accountOf(page), { uid: guest.uid, isGuest: false });
  await seen(page, 'View My Account').click();
  await page.waitForURL(/\/me/);
});

walk('a guest whose number has an account goes on there', async ({ person }) => {
  const { page, open, dialogs } = await person('Ada', 'wide');
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  await field(page, 'Phone number').fill('2025550101');
  await field(page, 'Email').focus();
  await seen(page, 'Confirm Its You').waitFor();
  assert.match(dialogs.join(), /already exists for a user account/);
  await field(page, 'Code').fill(await smsCode(page, '+12025550101'));
  await seen(page, 'Ada Lindgren').waitFor();
  await seen(page, '**** 4242').waitFor();
  await seen(page, 'Total').locator('..').getByText('$').waitFor();
  await seen(page, 'Confirm').click();
  await page.getByText(/^Your Order#/).waitFor();
});
