import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { walk } from './walk';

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

walk('someone signs up by phone, and comes back', async ({ person }) => {
  const { page, open } = await person('Newcomer', 'phone', { isNew: true });
  const next = () => page.getByRole('button', { name: 'Next' }).click();
  const field = (name: string) => page.getByPlaceholder(name);

  await open('/login');
  await page.locator('video').waitFor();
  await page.locator('video').waitFor({ state: 'detached' });
  await page.getByRole('heading', { name: 'Welcome to Zezozoredaz!' }).waitFor();
  await page.getByRole('button', { name: 'Get Started' }).click();
  await enterCode(page);

  await field('First name').fill('Ada');
  await field('Last name').fill('Lovelace');
  assert.deepEqual((await stored(page, 'onboarding.v2.progress')).phase.step, 'name-info');
  await next();
  await field('Email').fill('ada@gmial.com');
  await page.getByRole('link', { name: 'ada@gmail.com' }).click();
  await next();
  await field('Username').fill('countess_ada');
  await next();
  await page.getByRole('button', { name: 'Skip' }).click();

  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'Upload' }).click(),
  ]);
  await chooser.setFiles(PHOTO);
  await next();
  await page.getByText('Hello Ada L.').waitFor();
  await page.getByText('@countess_ada').waitFor();
  await page.getByRole('button', { name: 'Start Live Shopping' }).click();
  await page.waitForURL('**/discovery');
  assert.deepEqual(
    [await stored(page, 'onboarding.v2.progress'), await stored(page, 'onboarding.v2.has_completion')],
    [null, true],
  );

  await page.evaluate(() => cloud.auth.signOut());
  await open('/login');
  await page.getByRole('button', { name: 'Login' }).click();
  await enterCode(page);
  await page.waitForURL('**/discovery');
});
