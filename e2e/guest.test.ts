import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { failRequests, type Person, turnTab, type World, walk } from './walk';
import { comesIntoView } from './withinReach';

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

/** Moves the page's clock forward, as if the device had slept for `minutes`. */
const sleep = (page: Page, minutes: number) =>
  page.evaluate((time) => {
    const { now } = Date;
    Date.now = () => now() + time;
  }, minutes * 60_000);
const returnToTab = async (page: Page) => {
  await turnTab(page, 'hidden');
  await turnTab(page, 'visible');
};

const fill = async (page: Page, fields: Record<string, string>) => {
  for (const [label, text] of Object.entries(fields)) await field(page, label).fill(text);
};
const fillInAddress = async (page: Page) => {
  await fill(page, { 'First Name': 'Vera', 'Last Name': 'Stone', 'Address Line 1': '1 Lake Shore Dr' });
  await fill(page, { City: 'Chicago', 'ZIP Code': '60611' });
  await seen(page, 'Select State').click();
  await seen(page, 'IL - Illinois').click();
  await seen(page, 'Save').click();
};
const enterAddress = async (page: Page, phoneNumber: string) => {
  await fill(page, { 'Phone number': phoneNumber, Email: 'vera@example.com' });
  await seen(page, 'Add address').click();
  await fillInAddress(page);
  await seen(page, 'Vera Stone').waitFor();
};
const typeCard = async (page: Page) => {
  await seen(page, 'Enter Card Details').click();
  await fill(page, {
    'Name on card': 'Vera Stone',
    'Card number': '4242424242424242',
    'MM/YY': '12/99',
    CVC: '123',
  });
};
const enterCard = async (page: Page) => {
  await typeCard(page);
  await seen(page, 'Billing Address to be same as Shipping Address?').click();
  await seen(page, 'Save').click();
  await seen(page, '**** 4242').waitFor();
};

const openCheckout = async (page: Page) => {
  await seen(page, 'Buy Now').click();
  await seen(page, 'Complete Purchase').waitFor();
};

const buyWithoutAnswer = async (page: Page) => {
  const arrive = await failRequests(page, '**/v2/orders');
  await seen(page, 'Complete Purchase').click();
  await seen(page, 'Oops!').waitFor();
  await arrive();
  await seen(page, 'Done').click();
  await seen(page, 'Oops!').waitFor({ state: 'detached' });
};

walk('a guest is charged once despite a lost response, and keeps the order after sign-up', async (world) => {
  const { person, market, allowConsoleErrors } = world;
  allowConsoleErrors(/ERR_FAILED/);
  const { page, open } = await person('Vera');
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  const guest = await accountOf(page);
  assert.ok(guest.isGuest);
  await enterAddress(page, '3125550142');
  await enterCard(page);

  const ordersBefore = market.documents.list('orders').length;
  await buyWithoutAnswer(page);
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  await enterAddress(page, '3125550142');
  await seen(page, 'Enter Card Details').click();
  await seen(page, 'Visa (****4242)').click();
  await seen(page, '**** 4242').waitFor();

  await seen(page, 'I want to sign up for a Zezozoredaz account.').click();
  await seen(page, 'Complete Purchase').dblclick();
  await seen(page, 'Confirm Its You').waitFor();
  // The order is paid already, so "Cancel" must not lead back to the checkout.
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

walk('on a small phone, a guest who saves an incomplete address sees what is missing', async (world) => {
  const { page, open } = await world.person('Vera');
  await page.setViewportSize({ width: 375, height: 667 });
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  await seen(page, 'Add address').click();
  await fillInAddress(page);
  for (const [label, text] of Object.entries({ 'Phone Number': '3125550151', Email: 'vera@example.com' })) {
    const missing = field(page, label);
    const message = missing.locator('xpath=../..').getByRole('alert');
    await comesIntoView(message);
    await missing.fill(text);
    await seen(page, 'Save').click();
  }
  await seen(page, 'Vera Stone').waitFor();
});

walk('on a small phone, a guest sees everything that matters for buying in a show', async ({ person }) => {
  const { page, open } = await person('Vera');
  await page.setViewportSize({ width: 375, height: 667 });
  await open('/live_show_new-drop');
  await page.getByLabel('Skyline High Top', { exact: true }).click();
  await comesIntoView(page.getByRole('heading', { name: 'Skyline High Top' }));
  await comesIntoView(seen(page, '$95.00').last());
  await seen(page, 'US 7').click();
  await openCheckout(page);
  await fill(page, { 'Phone number': '3125550152', Email: 'vera@example.com' });
  await seen(page, 'Pickup').click();
  await typeCard(page);
  const isCut = await field(page, 'Card number').evaluate((input) => input.scrollWidth > input.clientWidth);
  assert.equal(isCut, false);
  await fillInAddress(page);
  await seen(page, '**** 4242').waitFor();
  await seen(page, 'Complete Purchase').click();
  await comesIntoView(page.getByText(/^Your Order#/));
});

const largeLetters: Record<string, (person: World['person']) => Promise<Person>> = {
  'a phone with large letters': async (person) => {
    const vera = await person('Vera');
    await vera.page.setViewportSize({ width: 375, height: 667 });
    await vera.page.addInitScript(() =>
      addEventListener('DOMContentLoaded', () =>
        document.documentElement.style.setProperty('text-size-adjust', '200%'),
      ),
    );
    return vera;
  },
  'a laptop with a zoom of 200%': async (person) => {
    const vera = await person('Vera', 'wide');
    await vera.page.setViewportSize({ width: 683, height: 384 });
    return vera;
  },
};
for (const [device, start] of Object.entries(largeLetters))
  walk(
    `on ${device}, a guest can reach "Next" at the sign-in, send a gift, and see that it is paid`,
    async (world) => {
      const { page, open } = await start(world.person);
      await open('/login');
      await seen(page, 'Get Started').click();
      await comesIntoView(seen(page, 'Next'));
      await open('/products/cuddlepost/barnaby-bear');
      await openCheckout(page);
      await enterAddress(page, '3125550153');
      await enterCard(page);
      await seen(page, 'Send as a gift').click();
      await seen(page, 'Complete Purchase').click();
      await comesIntoView(seen(page, 'Confirm'));
      await seen(page, 'Change Address').click();
      await seen(page, 'Select Address').waitFor();
      await page.goBack();
      await seen(page, 'Complete Purchase').click();
      await seen(page, 'Confirm').click();
      await comesIntoView(seen(page, 'Hooray!!'));
      await comesIntoView(seen(page, 'No Thanks'));
    },
  );

/** Buys as a guest and asks for an account, up to the page for the text message's code. */
const payAndSignUp = async (page: Page, phoneNumber: string) => {
  await openCheckout(page);
  await enterAddress(page, phoneNumber);
  await enterCard(page);
  await seen(page, 'I want to sign up for a Zezozoredaz account.').click();
  await seen(page, 'Complete Purchase').click();
  await seen(page, 'Confirm Its You').waitFor();
};

walk(
  'a guest who goes back in a show instead of entering the SMS code sees the order confirmation',
  async ({ person }) => {
    const { page, open } = await person('Vera', 'wide');
    await open('/live_show_kiln-opening');
    await seen(page, 'Midnight Mug').click();
    await payAndSignUp(page, '3125550149');
    await page.goBack();
    await page.getByText(/^Your Order#/).waitFor();
  },
);

walk(
  'a guest who closes the product instead of entering the SMS code is told of the order and can continue',
  async ({ person }) => {
    const { page, open, dialogs } = await person('Vera', 'wide');
    await open('/products/cuddlepost/barnaby-bear');
    await payAndSignUp(page, '3125550148');
    await page.keyboard.press('Escape');
    await seen(page, 'Discover').click();
    await page.waitForURL(/discovery/);
    assert.match(dialogs.join(), /Thank you for your purchase/);
  },
);

walk('a guest session expires, and the next user finds neither address, order nor card', async (world) => {
  const { person, market, address, allowConsoleErrors } = world;
  allowConsoleErrors(/ERR_FAILED/);
  const { page, open } = await person('Vera');
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  const guest = await accountOf(page);
  await enterAddress(page, '3125550143');
  // She looks at the product once more in a second window, which must not end her purchase.
  const second = await page.context().newPage();
  await second.goto(`${address}/products/cuddlepost/barnaby-bear`);
  await openCheckout(second);
  assert.deepEqual(await accountOf(second), guest);
  await second.close();
  await enterCard(page);

  const ordersBefore = market.documents.list('orders').length;
  await buyWithoutAnswer(page);
  await sleep(page, 11);
  await returnToTab(page);
  await page.waitForFunction(() => !cloud.auth.currentUser);

  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  assert.notEqual((await accountOf(page)).uid, guest.uid);
  await enterAddress(page, '3125550143');
  await enterCard(page);
  // The guest's session has expired. Somebody else now presses the button immediately, and must not be able to order.
  await sleep(page, 11);
  await seen(page, 'Complete Purchase').click();
  await seen(page, 'Oops!').waitFor();
  assert.equal(market.documents.list('orders').length, ordersBefore + 1);
  await seen(page, 'Done').click();
  await seen(page, 'Oops!').waitFor({ state: 'detached' });
  assert.equal(await page.getByText('Vera Stone').count(), 0);
});

walk('a guest whose phone number has an account can sign in and go on', async ({ person, address }) => {
  const { page, open, dialogs } = await person('Ada', 'wide');
  await open('/products/cuddlepost/barnaby-bear');
  await openCheckout(page);
  const second = await page.context().newPage();
  await second.goto(`${address}/discovery`);
  await second.waitForFunction(() => cloud.auth.currentUser);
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

  // The second window had the guest's session, which it would end now. It must not sign Ada out instead.
  await open('/discovery');
  await returnToTab(second);
  await second.waitForFunction(() => cloud.auth.currentUser?.uid === 'ada');
  await open('/discovery');
  await page.waitForFunction(() => cloud.auth.currentUser?.uid === 'ada');
});
