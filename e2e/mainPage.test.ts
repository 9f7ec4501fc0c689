import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openTab, walk } from './walk';

walk('in a wide window, the header opens the user’s own page, where they can log out', async ({ person }) => {
  const { page, open, signIn } = await person('Ada', 'wide');
  await open('/');
  await signIn('+12025550101');
  await page.getByRole('button', { name: 'Your page' }).click();
  await page.getByRole('heading', { name: 'ada_lindgren' }).waitFor();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Login' }).waitFor();
});

walk('a host who opens the app while their show is running is asked to return to it', async ({ person }) => {
  const { page, open, signIn, dialogs } = await person('Ines', 'wide');
  await open('/');
  await signIn('+12025550111');
  await page.waitForURL('**/live_show_kiln-opening');
  assert.deepEqual(dialogs, [
    'You are currently streaming "Kiln opening: what survived?". Would you like to go to it?',
  ]);
});

const turnFromShopToFeed = async (page: Page) => {
  for (const [tab, path] of [
    ['Shop', '/shop'],
    ['Feed', '/'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    await page.waitForURL((url) => url.pathname === path);
  }
};

walk('the browser’s Back returns to the tab before, also from the first one', async ({ person }) => {
  const { page, open, signIn } = await person('Ada');
  await open('/discovery');
  await turnFromShopToFeed(page);
  for (const path of ['/shop', '/discovery']) {
    await page.goBack();
    await page.waitForURL((url) => url.pathname === path);
  }
  await page.getByRole('tab', { name: 'Discover', selected: true }).waitFor();

  await signIn('+12025550101');
  const ownTab = page.getByRole('tab', { name: 'Profile' });
  await ownTab.click();
  await openTab(page, 'Collections');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.waitForURL('**/shop');
  await ownTab.click();
  await page.waitForURL('**/me/collection');
  await page.goBack();
  await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Collections', selected: true }).waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'My Activity', selected: true }).waitFor();
});

walk(
  'in browsers from before 2026, too, Back closes a menu over the tab instead of leaving it',
  async (world) => {
    const { page, open } = await world.person('Visitor');
    await page.addInitScript(() => Object.defineProperty(window, 'navigation', { value: undefined }));
    await open('/');
    await turnFromShopToFeed(page);
    await page.getByRole('button', { name: 'More' }).first().click();
    const report = page.getByText('Report', { exact: true });
    // Without waiting for the menu to stop moving: Back must close it also while it is still opening.
    await report.waitFor();
    await page.goBack();
    await report.waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Feed', selected: true }).waitFor();
    await page.goBack();
    await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  },
);
