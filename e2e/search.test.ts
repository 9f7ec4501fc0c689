import { walk } from './walk';

walk('a visitor searches all products for a mug and opens it in its show', async ({ person }) => {
  const { page, open } = await person('Hana');
  await open('/search/products');
  await page.getByRole('link', { name: 'Kiln opening: what survived?' }).waitFor();
  const field = page.getByRole('textbox', { name: 'Search' }).last();
  await field.fill('mug');
  await field.press('Enter');
  await page.getByRole('radio', { name: 'Show as a grid' }).click();
  await page.getByRole('link', { name: 'Midnight Mug' }).click();
  await page.waitForURL('**/live_show_kiln-opening?present=listing_midnight-mug');
});

walk('a seller follows back one of her followers', async ({ person }) => {
  const [{ page, open, signIn }, follower] = await Promise.all([person('Ines'), person('Wren', 'wide')]);
  await open('/discovery');
  await signIn('+12025550111');
  await open('/settings/followers');
  await page.getByRole('textbox', { name: 'Search...' }).fill('wren');
  await page.getByText('No more followers.').waitFor();
  const follow = page.getByRole('button', { name: 'Follow', exact: true });
  await follow.click();
  await follow.waitFor({ state: 'detached' });

  await follower.open('/@wren_callaghan');
  await follower.page.getByText('Followers: 2').waitFor();
});
