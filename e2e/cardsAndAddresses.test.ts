import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { type Person, waitForFocus, walk } from './walk';
import { staysWithinReach } from './withinReach';

const fill = async (page: Page, fields: Record<string, string>) => {
  for (const [field, text] of Object.entries(fields))
    await page.getByLabel(field, { exact: true }).fill(text);
};
const place = {
  'First Name': 'Hana',
  'Last Name': 'Ito',
  'Address Line 1': '12 Harbor Road',
  City: 'San Diego',
  'ZIP Code': '92101',
};
const chooseState = async (page: Page) => {
  await page.getByText('Select State').last().click();
  await page.getByText('AK - Alaska').waitFor();
  await staysWithinReach(page);
  await fill(page, { Search: 'california ' });
  await page.getByText('CA - California').click();
};
/** Waits until this row, and no other, is marked as the default. */
const waitForDefault = async ({ page }: Person, text: string) => {
  const mark = page.getByText('Default', { exact: true });
  await page.locator('[tabindex]', { hasText: text, has: mark }).last().waitFor();
  if ((await mark.count()) !== 1) throw new Error('More than one row is marked as the default');
};

walk('a buyer manages addresses and cards, and a second window shows the changes', async ({ person }) => {
  const phone = await person('phone');
  const desk = await person('desk', 'wide');
  const openBoth = async (setting: string) => {
    for (const { open, page } of [phone, desk]) {
      await open('/settings');
      await page.getByText(setting).click();
    }
  };
  for (const { open, signIn } of [phone, desk]) {
    await open('/');
    await signIn('+12025550108');
  }
  const { page } = phone;
  const press = (text: string) => page.getByText(text, { exact: true }).last().click();

  await openBoth('Address Book');
  await press('Add new address');
  await press('Save');
  await page.getByText('Invalid State').waitFor();
  await fill(page, { ...place, 'Phone Number': '(202) 555-0108', Email: 'hana@example.com' });
  await press('Save');
  await waitForFocus(page.getByRole('button', { name: 'Select State' }));
  await chooseState(page);
  await press('Save');
  await waitForDefault(desk, 'San Diego, CA 92101');
  await press('Add new address');
  await press('Use fake address');
  await press('Save');
  await waitForDefault(desk, 'Orlando, FL 32806');
  // Once it has saved, the form goes back in the browser's history, which would cancel the loading of the next page.
  await page.getByText('Use fake address').waitFor({ state: 'detached' });

  const addCard = async (number: string) =>
    fill(page, { 'Name on card': 'Hana Ito', 'Card number': number, 'MM/YY': '12/99', CVC: '123' });
  await openBoth('Payment Methods');
  await fill(desk.page, { 'Name on card': 'Hana' });
  await desk.page.evaluate('window.confirm = (question) => { window.question = question; return false; }');
  await desk.page.keyboard.press('Escape');
  await desk.page.waitForFunction('window.question?.startsWith("Discard your changes?")');
  assert.equal(await desk.page.getByLabel('Name on card').inputValue(), 'Hana');
  await addCard('4242424242424242');
  await fill(page, place);
  await chooseState(page);
  await press('Save');
  await waitForDefault(desk, 'Visa (****4242)');
  await press('Add new card');
  await page.getByText('San Diego, CA 92101').waitFor();
  await addCard('5555555555554444');
  await press('Save');
  await press('MasterCard (****4444)');
  await waitForDefault(phone, 'MasterCard (****4444)');
  await waitForDefault(desk, 'MasterCard (****4444)');
});
