import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { walk } from './walk';
import { pressWithinReach } from './withinReach';

const press = (page: Page, name: string) =>
  pressWithinReach(page.getByRole('button', { name, exact: true }).last());
/** Calls `send`, and resolves to the JSON body of the request that it makes to this URL. */
const sent = async (page: Page, address: string, send: () => Promise<void>) => {
  const request = page.waitForRequest((asked) => asked.url().endsWith(address) && asked.method() !== 'GET');
  await send();
  return (await request).postDataJSON();
};

walk('a buyer changes her profile and notification settings', async ({ person }) => {
  const { page, open, signIn } = await person('Zola', 'wide');
  await open('/settings');
  const signInFirst = page.getByText('Please sign in first.');
  for (const name of ['My Badges', 'Referrals', 'Followers', 'Following', 'Promo Code', 'Blocked Users']) {
    await press(page, name);
    await signInFirst.waitFor();
    await page.goBack();
    await signInFirst.waitFor({ state: 'detached' });
  }
  await press(page, 'Profile');
  await signInFirst.waitFor();
  await signIn('+12025550110');

  const username = page.getByPlaceholder(/^User Name/);
  await username.fill('marcus_bell');
  await username.blur();
  await page.getByText('Sorry, this name is taken, please choose another one').waitFor();
  await username.fill('zola_again');
  await page.getByPlaceholder(/^About/).fill(' Back for the denim. ');
  await press(page, 'Preview');
  await page.getByText('@zola_again').waitFor();
  await page.goBack();
  assert.deepEqual(await sent(page, '/v2/users/zola', () => press(page, 'Save')), {
    updateMask: ['username', 'bio'],
    username: 'zola_again',
    bio: 'Back for the denim.',
  });

  const mentions = page.getByRole('switch', { name: 'Someone mentions you' });
  await press(page, 'Notifications');
  await mentions.and(page.getByRole('switch', { checked: true })).click();
  await press(page, 'Save');
  await mentions.waitFor({ state: 'detached' });
  await press(page, 'Notifications');
  await mentions.and(page.getByRole('switch', { checked: false })).waitFor();
  assert.equal(await page.getByRole('switch').count(), 5 + 4);
});

walk('a buyer contacts support, and then deletes her account', async ({ person, allowConsoleErrors }) => {
  const { page, open, signIn, dialogs } = await person('Devika');
  await page.setViewportSize({ width: 390, height: 560 });
  const send = page.getByRole('button', { name: 'Send' });
  await open('/settings');
  await signIn('+12025550104');
  await press(page, 'Account Support');
  await press(page, 'Contact Support');
  await page.getByPlaceholder('Tell us about your issue').fill(' Where is it? ');
  await press(page, 'Select your issues');
  await page.getByRole('radio', { name: 'Tracking Update' }).click();
  await page.getByRole('button', { name: 'Select your order' }).waitFor();
  assert.equal(await send.isDisabled(), true);
  await press(page, 'Select your order');
  await page.getByText('Velvet Hour', { exact: true }).filter({ visible: true }).last().click();
  await press(page, 'Tracking Update');
  await page.getByRole('radio', { name: 'Find a Seller' }).click();

  allowConsoleErrors(/503|The desk is closed/);
  const closed = { status: 503, json: { error: { message: 'The desk is closed.' } } };
  await page.route('**/report-cases', (route) => route.fulfill(closed), { times: 1 });
  await Promise.all([page.waitForEvent('dialog'), send.click()]);
  assert.deepEqual(dialogs, ['The desk is closed.']);
  assert.deepEqual(await sent(page, '/report-cases', () => send.click()), {
    issue: 'FindASeller',
    issueDetails: ' Where is it? ',
    orderId: '',
    screenshots: [],
  });
  await press(page, 'Got');

  // The feed beneath may still request her likes after the account has been deleted.
  allowConsoleErrors(/401/);
  const deleteAccount = async () => {
    await page.getByText(/^Thanks for using/).waitFor();
    await press(page, 'Delete Account');
    await page.waitForFunction(() => !cloud.auth.currentUser);
    await page.waitForURL('**/');
  };
  await press(page, 'Delete Account');
  await deleteAccount();
  // The server refuses the second request to delete the account, but the app must not show her an error.
  allowConsoleErrors(/409|ALREADY_EXISTS/);
  await open('/delete-my-account');
  await signIn('+12025550104');
  await deleteAccount();
  const question = "Are you sure\nYou won't be able to recover this account";
  assert.deepEqual(dialogs.slice(1), [question, question]);
});
