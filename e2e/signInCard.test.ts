import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { Timestamp } from '@/wire/values';
import { walk } from './walk';

const signIn = async (page: Page, phone: string) => {
  const number = page.getByRole('textbox', { name: 'Phone number' });
  await number.pressSequentially(phone);
  await number.press('Enter');
  const field = page.getByTestId('login_sms_input');
  await field.waitFor();
  const code = await page.evaluate(
    async (number) => (await (await fetch(`/sms-codes/+1${number}`)).json()).code,
    phone,
  );
  await field.fill(code);
};

walk('a visitor can close the sign-in dialog, and later sign in to follow a seller', async ({ person }) => {
  const { page, open } = await person('Ada', 'wide');
  // With reduced motion, the dialog closes at once after the sign-in. The press on "Follow" must still count.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const follow = page.getByRole('button', { name: 'Follow', exact: true }).first();
  const heading = page.getByRole('heading', { name: 'Log in or sign up' });
  await open('/profile/cardharbor');
  await follow.click();
  await heading.waitFor();
  // A press right after the dialog has opened was meant for the page beneath, and must not close the dialog.
  await page.mouse.click(100, 700);
  await page.waitForTimeout(600);
  assert(await heading.isVisible());
  await page.mouse.click(100, 700);
  await heading.waitFor({ state: 'detached' });
  const placeInHistory = await page.evaluate(() => window.navigation?.currentEntry?.index);
  await follow.click();
  await signIn(page, '2025550101');
  await page.getByRole('button', { name: 'Following', exact: true }).waitFor();
  // The profile's own history entry is the current one again, so the browser's next Back leaves the profile.
  await page.waitForFunction((place) => window.navigation?.currentEntry?.index === place, placeInHistory);
});

const pagesWithPreview: [name: string, path: string, chosenShow: RegExp][] = [
  ['Discover', '/discovery', /^Moss & Clay: Kiln opening/],
  ['an event', '/discovery/events/makers-market', /^Scroll to Kiln opening/],
];
for (const [name, path, chosenShow] of pagesWithPreview)
  walk(`a visitor who bids in the preview of ${name} signs in, and sends the bid there`, async (world) => {
    const { documents } = world.market;
    const show = 'liveStreams/kiln-opening';
    const auction = {
      status: 'ONGOING',
      sendItemStatus: 'NONE',
      startingPrice: 10,
      createdAt: Timestamp.now(),
    };
    documents.set(`${show}/auctions/mug`, {
      ...auction,
      listing: documents.list(`${show}/listings`)[0]?.data,
    });
    // Ada has blocked a seller with a show on both pages, so the rows change when she signs in.
    documents.set('profiles/ada/blocked/littleorbit', { profile: documents.get('profiles/littleorbit') });
    const { page, open } = await world.person('Ada', 'wide');
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    await open(path);
    await press(chosenShow);
    await press('Auction: ');
    await press(/^Bid \$/);
    await signIn(page, '2025550101');
    await press('Yes, send my bid');
    await page.getByText('Bid Sent').waitFor();
  });

walk('a new user enters profile, invite code, interests and stores to follow', async ({ person, market }) => {
  const { documents } = market;
  const { page, open } = await person('Newcomer', 'wide');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const see = (name: string) => page.getByRole('heading', { name }).waitFor();
  // She opens a friend's link, but the store's code that she enters later takes precedence.
  documents.set('links/FRIEND', { type: 'SHARE', method: 'GENERIC', userId: 'june' });
  documents.update('stores/mossandclay', { sellerPasscode: 'KILN24' });
  await open('/profile/mossandclay?c=FRIEND');
  await press('Follow');
  await signIn(page, '2025550178');
  await page.getByPlaceholder('User Name').fill('nora_q');
  await page.getByPlaceholder('First name').fill('Nora');
  await page.getByPlaceholder('Last name').fill('Quist');
  const email = page.getByPlaceholder('Email address');
  await email.fill('nora@example.com');
  await page.getByRole('button', { name: 'Next', disabled: false }).waitFor();
  await email.press('Enter');
  await see('Upload an image');
  await press('Skip');
  await see('Enter Your Invite Code');
  await page.getByPlaceholder('Invite code').fill('kiln24');
  await press('Enter');
  await see('Tell us what you like');
  for (const name of ['Bags', 'Beauty', 'Plants']) await page.getByRole('checkbox', { name }).click();
  await press('Next');
  await see('Start Following Stores');
  const stores = page.getByTestId('onboarding_follow_store_cell');
  // Leave out the first one, Moss & Clay: the earlier press on "Follow" must follow that store.
  for (let i = 1; i <= 5; i++) await stores.nth(i).click();
  await press('Done');
  // Wait until the list is gone, because its chosen stores say "Following" too.
  await stores.first().waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Following', exact: true }).first().waitFor();
  const followed = await page.evaluate(async () => {
    const uid = cloud.auth.currentUser?.uid ?? '';
    const { docs } = await cloud.firestore().collection('profiles').doc(uid).collection('followings').get();
    return docs.map(({ id }) => id);
  });
  assert.deepEqual([followed.length, followed.includes('mossandclay')], [6, true]);
  const [nora] = documents.list('profiles', { where: [['username', '==', 'nora_q']] });
  assert.equal(documents.get(`userStats/${nora?.id}`)?.referrerUserId, 'mossandclay');
});
