import assert from 'node:assert/strict';
import { walk } from './walk';

walk('a newcomer finds who is live, steps into a show and comes back', async ({ person }) => {
  const { page, open } = await person('Newcomer');
  await open('/');
  await page.getByRole('heading', { name: 'Live now' }).waitFor();
  await page.getByRole('button', { name: 'Kiln opening' }).click();
  await page.waitForURL('**/live_show_kiln-opening');
  await page.goBack();
  await page.getByRole('button', { name: 'Kiln opening' }).click({ trial: true });
});

walk('at a desk the header searches, and leads to the own page and out again', async ({ person }) => {
  const { page, open, signIn } = await person('Ada', 'wide');
  await open('/');
  const shows = page.getByRole('button', { name: /Kiln opening|Tides of Ember/ });
  await shows.nth(1).waitFor();
  await page.getByPlaceholder('Search').fill('card harbor');
  await page.keyboard.press('Enter');
  await shows.nth(1).waitFor({ state: 'detached' });
  assert.match((await shows.getAttribute('aria-label')) ?? '', /Tides of Ember/);

  await signIn('+12025550101');
  await page.getByRole('button', { name: 'Your page' }).click();
  await page.getByText('@ada_lindgren').waitFor();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Login' }).waitFor();
});

walk('a host who comes back while the show runs is led to it', async ({ person }) => {
  const { page, open, signIn, dialogs } = await person('Ines', 'wide');
  await open('/');
  await signIn('+12025550111');
  await page.waitForURL('**/live_show_kiln-opening');
  assert.deepEqual(dialogs, [
    'You are currently streaming "Kiln opening: what survived?". Would you like to go to it?',
  ]);
});
