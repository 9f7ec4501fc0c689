import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { walk } from './walk';
import { comesIntoView } from './withinReach';

const PHONE = '2025550177';
const PHOTO = 'assets/icon.png';

const enterCode = async (page: Page) => {
  await page.getByRole('textbox', { name: 'Phone number' }).fill(PHONE);
  await page.getByRole('button', { name: 'Next' }).click();
  const cells = page.getByTestId('login_sms_input');
  await cells.waitFor();
  const code = await page.evaluate(
    async (number) => (await (await fetch(`/sms-codes/+1${number}`)).json()).code,
    PHONE,
  );
  await cells.fill(code);
};
const stored = (page: Page, name: string) =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(`live.kestrix.app.${key}`) ?? 'null'), name);

walk('a new user signs up by phone, and later signs in again', async ({ person, market: { documents } }) => {
  const { page, open } = await person('Newcomer', 'phone', { isNew: true });
  const next = () => page.getByRole('button', { name: 'Next' }).click();
  const field = (name: string) => page.getByPlaceholder(name);

  // She opens a friend's link, but the store's code that she enters later takes precedence.
  documents.set('links/FRIEND', { type: 'SHARE', method: 'GENERIC', userId: 'june' });
  documents.update('stores/mossandclay', { sellerPasscode: 'KILN' });
  await open('/login?c=FRIEND');
  const film = page.locator('video[src*=appLaunch]');
  await film.waitFor();
  await film.waitFor({ state: 'detached' });
  await page.getByRole('heading', { name: 'Welcome to Zezozoredaz!' }).waitFor();
  await page.getByRole('button', { name: 'Get Started' }).click();
  await enterCode(page);

  await field('First name').fill('Ada');
  await field('Last name').fill('Lovelace');
  assert.deepEqual((await stored(page, 'onboarding.v2.progress')).phase.step, 'name-info');
  await next();
  await field('Email').fill('ada@gmial.com');
  await page.getByRole('link', { name: 'ada@gmail.com' }).click();
  const colour = await page.getByRole('button', { name: 'Next' }).locator('svg').elementHandle();
  await next();
  await field('Username').waitFor();
  await page.waitForTimeout(500);
  await page.goBack();
  await field('Email').waitFor();
  assert.ok(
    await colour?.evaluate((svg) => svg.isConnected),
    'the button loses its colour while it is covered',
  );
  await next();
  await field('Username').fill('a');
  const error = page.getByRole('alert');
  await error.waitFor();
  await page.waitForTimeout(1500);
  await field('Username').fill('a!');
  await error.getByText('•').last().waitFor();
  await page.waitForTimeout(500);
  const [above, below] = await Promise.all([error.boundingBox(), field('Username').boundingBox()]);
  assert.ok(above && below && above.y + above.height < below.y, 'the longer error covers the field');
  await field('Username').fill('countess_ada ');
  await next();
  await field('Invite code').fill('kiln');
  await next();

  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'Upload' }).click(),
  ]);
  await chooser.setFiles(PHOTO);
  await next();
  await page.getByText('Hello Ada L.').waitFor();
  await page.getByText('@countess_ada').waitFor();
  const [ada] = documents.list('profiles', { where: [['username', '==', 'countess_ada']] });
  assert.equal(documents.get(`userStats/${ada?.id}`)?.referrerUserId, 'mossandclay');
  await page.getByRole('button', { name: 'Start Live Shopping' }).click();
  await page.waitForURL('**/');
  assert.deepEqual(
    [await stored(page, 'onboarding.v2.progress'), await stored(page, 'onboarding.v2.has_completion')],
    [null, true],
  );

  await page.evaluate(() => cloud.auth.signOut());
  await open('/login');
  await page.getByRole('button', { name: 'Login' }).click();
  await enterCode(page);
  await page.waitForURL('**/');
});

walk('a new user signs up with an Apple account, and later signs in again', async ({ person }) => {
  const { page, open } = await person('Newcomer', 'wide');
  const next = () => page.getByRole('button', { name: 'Next' }).click();
  const openAppleWindow = async () => {
    const button = page.getByRole('button', { name: 'Sign in with Apple' });
    const [appleWindow] = await Promise.all([page.waitForEvent('popup'), button.click()]);
    return appleWindow;
  };

  await open('/login');
  await page.getByRole('button', { name: 'Get Started' }).click();
  const leaving = await openAppleWindow();
  await Promise.all([leaving.waitForEvent('close'), leaving.getByRole('button', { name: 'Cancel' }).click()]);
  await (await openAppleWindow()).getByRole('button', { name: 'June Park' }).click();
  await page.getByPlaceholder('First name').fill('June');
  await page.getByPlaceholder('Last name').fill('Park');
  await next();
  await page.getByPlaceholder('Email').fill('june@gmail.com');
  await next();
  await page.getByPlaceholder('Username').fill('june_park');
  await next();
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('heading', { name: 'Add a photo' }).waitFor();
  await page.setViewportSize({ width: 1280, height: 600 });
  for (const name of ['Upload', 'Next']) await comesIntoView(page.getByRole('button', { name }));

  await page.evaluate(() => cloud.auth.signOut());
  await open('/login');
  await page.getByRole('button', { name: 'Get Started' }).click();
  await (await openAppleWindow()).getByRole('button', { name: 'June Park' }).click();
  await page.waitForURL('**/');
});

walk(
  'a new user signs up with Facebook, although its sign-in window is isolated from the app’s',
  async ({ person }) => {
    const { page, open } = await person('Newcomer');
    await page.context().route('**/sign-in/facebook.com?*', async (route) => {
      if (route.request().method() === 'POST') return route.continue();
      const response = await route.fetch();
      const headers = { ...response.headers(), 'cross-origin-opener-policy': 'same-origin' };
      await route.fulfill({ response, headers });
    });
    // Under Playwright every page has the focus, so the test replaces `hasFocus`.
    const look = (isInFront: boolean) => page.evaluate(`void (document.hasFocus = () => ${isInFront})`);
    const button = page.getByRole('button', { name: 'Log in with Facebook' });
    const openFacebook = async () => {
      await look(false);
      const [facebook] = await Promise.all([page.waitForEvent('popup'), button.click()]);
      await facebook.getByRole('button', { name: 'Cancel' }).waitFor();
      return facebook;
    };

    await open('/login');
    await page.getByRole('button', { name: 'Get Started' }).click();
    await (await openFacebook()).close();
    await look(true);
    await button.click({ trial: true });
    const facebook = await openFacebook();
    // Wait longer than the app takes to notice a closed window: it must not treat this open one as closed.
    await page.waitForTimeout(1500);
    await Promise.all([
      facebook.waitForEvent('close'),
      facebook.getByRole('button', { name: 'Nora' }).click(),
    ]);
    await page.getByPlaceholder('First name').waitFor();
  },
);
