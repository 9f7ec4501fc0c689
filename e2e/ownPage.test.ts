import { walk } from './walk';

walk('a buyer finds her things, and the next person in the same window none of them', async ({ person }) => {
  const { page, open, signIn } = await person('Ada');
  await open('/me');
  await signIn('+12025550101');
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await heading('My Watchlist (3)').waitFor();
  await heading('Badges (7)').waitFor();
  await page.getByRole('button', { name: 'Bear Hug' }).click();
  await page.getByText('Found a home for Barnaby.').waitFor();
  await page.goBack();

  await page.getByRole('tab', { name: 'Collections' }).click();
  await page.getByRole('link', { name: 'Fig Leaf Candle' }).click();
  await page.waitForURL('**/products/glowroom/fig-candle');
  await page.goBack();

  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.waitForURL((url) => url.pathname === '/');
  await open('/me');
  await heading('Badges (0)').waitFor();

  await signIn('+12025550116');
  await heading('Cuddle Post').waitFor();
  await heading('My Content').waitFor();
  await heading('Badges (0)').waitFor();
});

walk('a seller looks at her shows and reads what buyers say', async ({ person }) => {
  const { page, open, signIn } = await person('Mia', 'wide');
  await open('/');
  await signIn('+12025550116');
  await page.getByRole('button', { name: 'Your page' }).click();
  await page.waitForURL('**/storefront');
  await page.getByRole('button', { name: 'FOLLOWERS' }).click();
  await page.getByText('@hana_ito').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Clips' }).click();
  await page.getByText('Customer Reviews').click();
  await page.getByText('wren_callaghan').waitFor();
});
