import assert from 'node:assert/strict';
import { type Person, walk } from './walk';

const arrive = async ({ page, open, signIn }: Person, phoneNumber: string) => {
  await page.addInitScript(() => localStorage.setItem('debug.flags.localSharePlay', '{"value":true}'));
  await open('/discovery');
  await signIn(phoneNumber);
  await page.getByRole('button', { name: 'SharePlay' }).waitFor();
};

walk('in SharePlay, a friend follows a wave into a show, and both see the wishlist', async ({ person }) => {
  const [ada, marcus] = await Promise.all([person('Ada'), person('Marcus')]);
  await Promise.all([arrive(ada, '+12025550101'), arrive(marcus, '+12025550102')]);
  const sheetOf = ({ page }: Person) => page.getByRole('dialog').filter({ hasText: 'SharePlay' });

  await ada.page.getByRole('button', { name: 'SharePlay' }).click();
  await ada.page.getByText('Start SharePlay').click();
  for (const friend of [ada, marcus]) await sheetOf(friend).getByRole('listitem').nth(1).waitFor();

  await marcus.page.keyboard.press('Escape');
  await sheetOf(marcus).waitFor({ state: 'detached' });
  await marcus.page.getByRole('link', { name: 'Kiln opening: what survived?' }).first().click();
  await sheetOf(ada).getByRole('link', { name: 'Kiln opening: what survived?' }).waitFor();

  await marcus.page.getByRole('button', { name: 'SharePlay' }).last().click();
  await marcus.page.getByRole('button', { name: 'Wave', exact: true }).click();
  await ada.page.getByText('Come Join Me').waitFor();
  await ada.page.getByText('Come Join Me').click();
  await sheetOf(marcus).getByRole('img', { name: 'ada_lindgren, marcus_bell' }).waitFor();
  assert.equal(await marcus.page.getByText('Come Join Me').count(), 0);

  await ada.page.getByText('See All').last().click();
  await ada.page.getByRole('dialog').getByText('Rainy Day Teapot').last().click();
  await ada.page.getByRole('switch', { name: 'Group Wishlist' }).click();
  await ada.page.getByText('Added to Wishlist').waitFor();
  await sheetOf(marcus).getByText('Rainy Day Teapot').click();
  await marcus.page.getByRole('switch', { name: 'Group Wishlist', checked: false }).waitFor();

  // A window that is loaded again is still in its session.
  await marcus.open('/shareplay');
  await ada.open('/shareplay');
  await ada.page.getByRole('img', { name: 'Session menu' }).click();
  await ada.page.getByText('End Session for All').click();
  await sheetOf(ada).waitFor({ state: 'detached' });
  await marcus.page.getByText('Start SharePlay').waitFor();
});
