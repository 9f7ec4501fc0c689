import assert from 'node:assert/strict';
import { connectMetaAccounts } from '@backend/server/postLinks/connectMetaAccounts';
import { partnerAccount } from '@backend/server/postLinks/PartnerAccount';
import { walk } from './walk';

walk('a seller connects her accounts to the auto-reply service', async ({ person, allowConsoleErrors }) => {
  const { page, open, signIn, dialogs } = await person('Yuna');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const progress = (percent: number) =>
    page.locator(`[role=progressbar][aria-valuenow="${percent}"]`).waitFor();
  const answered = async (name: string, words: RegExp) => {
    const [dialog] = await Promise.all([page.waitForEvent('dialog'), button(name).click()]);
    assert.match(dialog.message(), words);
  };
  const setupLeft = () => page.getByText('Setup Rovanta', { exact: true }).waitFor({ state: 'detached' });
  await open('/settings');
  const uid = await signIn('+12025550123');
  await button('Setup Rovanta Connections').click();
  await button('Get Started').click();
  await progress(25);
  await button('Back').click();
  await button('Get Started').click();

  allowConsoleErrors(/status of 503/);
  const json = { error: { status: 'UNAVAILABLE', message: 'The mail is stuck.' } };
  await page.route('**/rovanta-emails', (route) => route.fulfill({ status: 503, json }), { times: 1 });
  await answered('Email me to finish via desktop', /The mail is stuck/);
  await answered('Email me to finish via desktop', /Email Sent!/);

  await page.getByText('Facebook Business Page ⇌ Instagram Account Connected').waitFor();
  await progress(50);
  for (const step of [25, 0]) {
    await page.goBack();
    await progress(step);
  }
  await page.goBack();
  await setupLeft();

  await open('/rovanta/setup');
  await button('Get Started').click();
  await button('Connect Accounts').click();
  await button('Remove Dewpoint Skin').click();
  await button('Remove Dewpoint Skin').waitFor({ state: 'detached' });
  assert.equal(dialogs.at(-1), 'Are you sure to remove this connection? ');
  await button('Finish Setup').click();
  await progress(100);
  await button('Create Your 1st Chat Flow').click();
  await page.getByRole('textbox', { name: 'Rovanta Name' }).waitFor();
  const rovanta = await page.evaluate(
    async (id) =>
      (await cloud.firestore().collection('privateProfiles').doc(id).get()).data()?.rovanta as object,
    uid,
  );
  assert.deepEqual(rovanta, { ...rovanta, onboardingFinished: true, waitingForAppSetup: false });

  // The accounts are connected already, so the setup skips the prerequisites. It creates the removed channel again.
  await open('/rovanta/setup');
  await button('Get Started').click();
  await button('Connect Accounts').click();
  await progress(75);
  assert.equal(await page.getByRole('button', { name: /^Remove/ }).count(), 2);
  await button('Close').click();
  await setupLeft();
});

walk(
  'a seller whose connections have expired renews them from the settings',
  async ({ person, allowConsoleErrors }) => {
    const { page, open, signIn } = await person('Low Hum');
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    allowConsoleErrors(/status of 400/);
    await open('/settings');
    await signIn('+12025550118');
    await button('Setup Rovanta Connections').click();
    await button('Get Started').click();
    await button('Email me to finish via desktop').click();
    await button('Connect Accounts').click();
    await button('Finish Setup').click();
    await button('Create Chat Flow').click();
    await button('Select Account').click();
    await page.getByRole('radio').first().waitFor();
  },
);

walk('a seller who has revoked her connections sees what is missing', async ({ person, market }) => {
  const { page, open, signIn } = await person('Yuna');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await open('/settings');
  const uid = await signIn('+12025550123');
  connectMetaAccounts(market.documents, uid);
  const account = partnerAccount(market.documents, uid);
  for (const { id } of account.list('connections')) account.delete('connections', id);
  await open('/rovanta/setup');
  await button('Get Started').click();
  await button('Continue').click();
  await page.getByText('How do I do this?').nth(2).waitFor();
  connectMetaAccounts(market.documents, uid);
  await button('Connect Accounts').click();
  await button('Finish Setup').waitFor();
});
