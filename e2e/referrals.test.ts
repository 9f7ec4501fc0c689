import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { Timestamp } from '@/wire/values';
import { type Person, walk } from './walk';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const fill = async (page: Page, fields: Record<string, string>) => {
  for (const [field, text] of Object.entries(fields))
    await page.getByLabel(field, { exact: true }).last().fill(text);
};
/** Requests a gift's link from the API, because only the Android and iOS apps offer to send a gift. */
const giftLink = async ({ page }: Person, referralGiftId: string) => {
  const type = 'REFERRAL_GIFTING';
  const request = { type, method: 'GENERIC', actions: {}, shareTarget: { type, referralGiftId } };
  const { shortLink } = await page.evaluate(async (body) => {
    const headers = { authorization: `Bearer ${await cloud.auth.currentUser?.getIdToken()}` };
    return (await fetch('/v1/links', { method: 'POST', headers, body })).json();
  }, JSON.stringify(request));
  const { pathname, search } = new URL(shortLink);
  return pathname + search;
};
const enterCode = async ({ page }: Person, number: string) => {
  await page.getByRole('textbox', { name: 'Phone number' }).fill(number);
  await press(page, 'Next');
  await page.getByTestId('login_sms_input').waitFor();
  const code = await page.evaluate(
    async (to) => (await (await fetch(`/sms-codes/+1${to}`)).json()).code,
    number,
  );
  await page.getByTestId('login_sms_input').fill(code);
};
/** Fills in the pages of the sign-up that follow the code, up to the last one. */
const signUp = async ({ page }: Person, firstName: string) => {
  const name = firstName.toLowerCase();
  await page.getByPlaceholder('First name').fill(firstName);
  await page.getByPlaceholder('Last name').fill('Haddad');
  await press(page, 'Next');
  await page.getByPlaceholder('Email').fill(`${name}@gmail.com`);
  await press(page, 'Next');
  await page.getByPlaceholder('Username').fill(`${name}_haddad`);
  await press(page, 'Next');
  await press(page, 'Skip');
  await page.getByRole('heading', { name: 'Add a photo' }).waitFor();
  await press(page, 'Skip');
};
const openReferrals = async ({ page, open, signIn }: Person, phoneNumber: string) => {
  await open('/settings');
  await signIn(phoneNumber);
  await press(page, 'Referrals');
};

walk(
  'a friend signs up through a gift link, and chooses another gift when hers is sold out',
  async ({ person, market, allowConsoleErrors }) => {
    const [june, noor] = await Promise.all([person('June', 'wide'), person('Noor')]);
    await openReferrals(june, '+12025550106');
    await june.page.getByText('0 Referrals').waitFor();

    const { page } = noor;
    const next = () => press(page, 'Next');
    // The feed beneath the sheet names stores and products too.
    const choose = (text: string) => page.getByRole('dialog').getByText(text, { exact: true }).click();
    await noor.open(await giftLink(june, 'string-of-pearls'));
    await enterCode(noor, '2025550181');
    await signUp(noor, 'Noor');
    // The app has stored that it has asked for a photo, and won't ask again after a reload.
    await page.waitForFunction(() => localStorage.getItem('onboarding.asked_steps')?.includes('avatar'));
    await press(page, 'Start Live Shopping');

    await page.getByText(/^Your friend June .* sent you a free String of Pearls/).waitFor();
    await june.page.getByText('1 Referrals').waitFor();
    await june.page.getByText('REFERRAL GIFT').waitFor();
    await press(page, 'Start');
    await press(page, 'Add new address');
    // Her name and email are filled in from the sign-up. Further down, this address serves as the billing address too.
    await page.locator('input[aria-label=Email][value="noor@gmail.com"]').waitFor();
    await fill(page, { 'Address Line 1': '4 Pier Road', City: 'San Diego', 'ZIP Code': '92101' });
    await page.getByText('Select State').last().click();
    await page.getByText('CA - California').click();
    await next();
    await fill(page, { 'Name on card': 'Noor Haddad', 'Card number': '4242424242424242' });
    await fill(page, { 'MM/YY': '12/99', CVC: '123' });
    await page.getByText('Billing Address to be same as Shipping Address?').click();

    await page.route('**/v2/orders', (route) => route.abort(), { times: 1 });
    allowConsoleErrors(/ERR_FAILED|cannot be reached/);
    await Promise.all([page.waitForEvent('dialog'), next()]);
    market.documents.update('stores/fernstreet/publicListings/string-of-pearls', { quantity: 0 });
    allowConsoleErrors(/400|sold out/);
    await next();
    await press(page, 'Choose Alternative');
    await choose('Garden Green Tea');
    await choose('100 g');
    await press(page, 'Claim this as my gift');
    await page.getByText(/^Garden Green Tea is on its way to you/).waitFor();

    await press(page, 'Start');
    await choose('Moss & Clay');
    await choose('Glow Room');
    await press(page, 'Done');
    await page.getByText(/favorite shops$/).waitFor({ state: 'detached' });
    const [{ id: uid = '' } = {}] = market.documents.list('userStats/june/userReferrals');
    const followed = market.documents.list(`profiles/${uid}/followings`).map(({ id }) => id);
    assert.deepEqual(followed, ['glowroom', 'mossandclay']);
    assert.equal(market.documents.list(`payments/${uid}/creditCards`).length, 1);
    assert.equal(noor.dialogs.length, 1);
  },
);

walk(
  'a friend who reloads the page during the sign-up still gets her gift, once',
  async ({ person, market }) => {
    const [ada, sana] = await Promise.all([person('Ada', 'wide'), person('Sana')]);
    await ada.open('/settings');
    const inviter = await ada.signIn('+12025550101');
    const referrals = () => market.documents.list(`userStats/${inviter}/userReferrals`).length;
    const before = referrals();

    const { page } = sana;
    await sana.open(await giftLink(ada, 'string-of-pearls'));
    await enterCode(sana, '2025550182');
    await page.getByPlaceholder('First name').waitFor();
    await page.reload();
    await enterCode(sana, '2025550182');
    await signUp(sana, 'Sana');
    await press(page, 'Start Live Shopping');
    const gift = page.getByText(/^Your friend Ada .* sent you a free String of Pearls/);
    await gift.waitFor();
    assert.equal(referrals(), before + 1);

    // The gift must not be offered again at the next visit.
    await page.reload();
    await page.getByRole('tab', { name: 'Feed' }).waitFor();
    await page.waitForTimeout(3000);
    assert.equal(await gift.count(), 0);
  },
);

walk('a new user who pastes or opens a referral link counts as invited', async (world) => {
  const { person, market, allowConsoleErrors } = world;
  const [tomas, marcus, wren] = await Promise.all([
    person('Tomas'),
    person('Marcus', 'wide'),
    person('Wren'),
  ]);
  await openReferrals(tomas, '+12025550107');
  const link = await tomas.page.locator('input[aria-label="Referral link"][value^=http]').inputValue();
  // Only new users can be invited, so make Marcus and Wren new.
  for (const uid of ['marcus', 'wren'])
    market.documents.update(`profiles/${uid}`, { createdAt: Timestamp.now() });
  await openReferrals(marcus, '+12025550102');

  const { page } = marcus;
  const field = page.getByPlaceholder('Paste referral link or invite code here');
  await press(page, 'Did someone invite you to Zezozoredaz?');
  allowConsoleErrors(/invalid passcode/);
  await field.fill('nosuch');
  await field.press('Enter');
  await page.getByText('invalid passcode').waitFor();
  assert.deepEqual([marcus.dialogs, await field.inputValue()], [['invalid passcode'], 'nosuch']);
  await field.fill(link);
  await press(page, 'Claim');
  await page.getByText('Invited by').waitFor();
  await tomas.page.getByText('1 Referrals').waitFor();
  await tomas.page.getByText('Marcus Bell').waitFor();

  await wren.open('/settings');
  await wren.signIn('+12025550103');
  await wren.open(link.slice(world.address.length));
  await tomas.page.getByText('2 Referrals').waitFor();
});
