import assert from 'node:assert/strict';
import { approveApplication } from '@backend/handlers/stores/approveApplication';
import type { Page, Route } from 'playwright-core';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { Timestamp } from '@/wire/values';
import { chooseFromLibrary } from './camera';
import { walk } from './walk';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

walk(
  'a seller renames her store and sorts its categories, and a buyer on its page sees the changes',
  async ({ person, allowConsoleErrors }) => {
    allowConsoleErrors(/409|Another store has this referral code/);
    const buyer = await person('Visitor');
    await buyer.open('/profile/cuddlepost');
    const { page, open, signIn, dialogs } = await person('Mia', 'wide');
    await open('/settings');
    await signIn('+12025550116');
    await button(page, /^Store Info/).click();
    await page.getByPlaceholder('Store Name').fill('Hug Post');
    await page.getByPlaceholder('About').fill('Soft friends, sent by post.');

    await button(page, 'Choose categories').click();
    for (const name of ['Bags', 'Beauty', 'Fashion']) await page.getByRole('checkbox', { name }).click();
    const picture = (name: string) => page.getByRole('img', { name, exact: true });
    // A picture can be dragged by its ×, which moves along. The drag therefore also ends on the ×, and must not count
    // as a press.
    const remove = button(page, 'Remove Bags');
    await remove.hover();
    const cross = await remove.boundingBox();
    await page.mouse.down();
    await page.mouse.move((cross?.x ?? 0) + 30, cross?.y ?? 0, { steps: 8 });
    await page.mouse.up();
    await remove.click();
    await page.getByRole('checkbox', { name: 'Bags' }).click();
    await picture('Beauty').hover();
    const front = await picture('Toys & Plush').boundingBox();
    await page.mouse.down();
    await page.mouse.move(front?.x ?? 0, (front?.y ?? 0) + 50, { steps: 8 });
    await page.mouse.up();
    await button(page, 'OK').click();
    await picture('Beauty').waitFor({ state: 'detached' });

    await page.getByPlaceholder('Referral Code').fill('MOSSAN');
    await Promise.all([page.waitForEvent('dialog'), button(page, 'Confirm').click()]);
    assert.deepEqual(dialogs, [
      'You can only select at most 3 categories',
      'Another store has this referral code.',
    ]);
    await page.getByPlaceholder('Referral Code').fill('HUGS');
    await button(page, 'Confirm').click();
    await button(page, 'Store Info Hug Post').waitFor();

    await buyer.page.getByText('Hug Post', { exact: true }).first().waitFor();
    await buyer.page.getByText('Soft friends, sent by post.').first().waitFor();
    await buyer.page
      .getByText(/Beauty.*Toys & Plush.*Bags/)
      .first()
      .waitFor();
  },
);

walk('a new seller must complete the checklist before going live', async (world) => {
  const { person, market, allowConsoleErrors } = world;
  const { documents } = market;
  const { page, open, signIn, dialogs } = await person('Hana');
  await open('/storefront');
  const uid = await signIn('+12025550108');
  // Only sellers whose account was created after a certain date get the checklist.
  documents.update(`profiles/${uid}`, { createdAt: Timestamp.now() });
  documents.update(`readonlyProfiles/${uid}`, { features: { isRovantaOnboardingOptional: true } });
  const application = {
    userId: uid,
    storeType: 'Business',
    storeName: 'paperfox',
    sellerCode: 'paperfox',
    sellerAddress: sampleAddress,
    createdAt: Timestamp.now(),
  };
  approveApplication(market, documents.add('appSellerApplications', application));

  await page.getByText('1 out of 4').waitFor();
  await button(page, 'Do it later').click();
  await button(page, 'Start a Live Show').click();
  await button(page, 'Done').and(page.locator('[aria-disabled=true]')).waitFor();

  await button(page, /^Store Reel/).click();
  await button(page, 'Upload Store Reel').click();
  allowConsoleErrors(/ERR_FAILED/);
  const leaveAndBreakOff = async (route: Route) => {
    await page.goBack();
    await button(page, 'Upload Store Reel').waitFor({ state: 'detached' });
    await route.abort();
  };
  await page.route('**/*:updateStoreReel', leaveAndBreakOff, { times: 1 });
  const alerted = page.waitForEvent('dialog');
  await chooseFromLibrary(page, 'backend/seed/media/clips/new-leaf.mp4', { confirm: true });
  await alerted;
  await button(page, /^Store Reel/).click();
  const retry = button(page, /click here to retry/);
  await retry.waitFor();
  await page.evaluate('window.questions = []; window.confirm = (question) => void questions.push(question)');
  await button(page, 'Back').click();
  await retry.click();
  await retry.waitFor({ state: 'detached' });
  await button(page, 'Back').click();

  await button(page, /^Shipping Options/).click();
  assert.deepEqual(await page.evaluate('questions'), ['Discard your changes?\nThey have not been saved.']);
  await Promise.all([page.waitForEvent('dialog'), button(page, 'Confirm').click()]);
  assert.deepEqual(dialogs, [
    'The server cannot be reached. Please check your connection and try again.',
    'Only US address is allowed, please change your business address.',
  ]);
  await page.getByRole('checkbox', { name: 'Arrange my own shipping' }).click();
  await page.getByPlaceholder('Please enter shipping fee').fill('4.5');
  await button(page, 'Confirm').click();

  await button(page, /^Business Location/).click();
  // The address is filled in from the seller's application.
  await page.waitForFunction("document.querySelector('input[aria-label=City]')?.value === 'Orlando'");
  await button(page, 'Confirm').click();

  await button(page, /^Store Info/).click();
  await page.getByPlaceholder('About').fill('Folded by hand.');
  await page.getByText('Please select at least 1 category').scrollIntoViewIfNeeded();
  await button(page, 'Choose categories').click();
  await page.getByRole('checkbox', { name: 'Bags' }).click();
  await button(page, 'OK').click();
  await button(page, 'Confirm').click();

  await page.getByText('You are all set!').waitFor();
  await button(page, 'Done').click();
  await page.getByText('Show details').waitFor();
  assert.equal(documents.get(`stores/${uid}`)?.shippingFee, 4.5);
});
