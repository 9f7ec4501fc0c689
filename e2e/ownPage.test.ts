import assert from 'node:assert/strict';
import { Timestamp } from '@/wire/values';
import { chooseFromLibrary } from './camera';
import { restingPlace, waitUntilAt } from './places';
import { drag, openTab, walk } from './walk';

const isNothingFadingIn = () =>
  !document
    .getAnimations()
    .some((animation) => animation instanceof CSSAnimation && animation.animationName === 'FadeIn');

walk('a buyer’s badges and purchases are gone for the next user of her phone', async ({ person, market }) => {
  const { documents } = market;
  const bought = documents.list('orders').find(({ data }) => data.buyerId === 'ada')?.data;
  for (let number = 1; number <= 80; number++)
    documents.set(`orders/bowl-${number}`, {
      ...bought,
      listingId: `bowl-${number}`,
      listingSnapshot: { name: `Bowl ${number}` },
      createdAt: Timestamp.fromMillis(Date.UTC(2020, 0, 1) - number),
    });

  const { page, open, signIn } = await person('Ada');
  await open('/me');
  await signIn('+12025550101');
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await heading('My Watchlist (3)').waitFor();
  await heading('Badges (7)').waitFor();
  const settings = page.getByRole('button', { name: 'Settings' });
  await page.waitForFunction(isNothingFadingIn);
  await settings.click();
  await page.getByRole('button', { name: 'Logout' }).waitFor();
  await page.goBack();
  await settings.waitFor();
  assert.ok(await page.evaluate(isNothingFadingIn), 'her picture in the tab bar fades in again');
  await page.getByRole('button', { name: 'Bear Hug' }).click();
  await page.getByText('Found a home for Barnaby.').waitFor();
  await page.goBack();

  await openTab(page, 'Collections');
  const candle = page.getByRole('link', { name: 'Fig Leaf Candle' });
  // She turns the phone on its side, and later back.
  await page.setViewportSize({ width: 844, height: 390 });
  await page.getByRole('button', { name: 'Your page' }).click();
  await candle.click({ trial: true });
  await page.setViewportSize({ width: 390, height: 844 });
  await candle.click();
  await page.waitForURL('**/products/glowroom/fig-candle');
  await page.goBack();
  const bowl = page.getByRole('link', { name: 'Bowl 30' });
  while (!(await bowl.isVisible())) await drag(page, 300);
  const place = await restingPlace(bowl);
  await page.setViewportSize({ width: 844, height: 390 });
  await bowl.waitFor();
  await page.setViewportSize({ width: 390, height: 844 });
  await waitUntilAt(bowl, place);

  await settings.click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.waitForURL('**/me/collection');
  await page
    .getByRole('link', { name: 'Fig Leaf Candle', includeHidden: true })
    .waitFor({ state: 'detached' });
  await open('/me');
  await heading('Badges (0)').waitFor();

  await signIn('+12025550116');
  await heading('Cuddle Post').waitFor();
  await heading('My Content').waitFor();
  await heading('Badges (0)').waitFor();
});

walk('a seller sees her followers and customer reviews on her own page', async ({ person }) => {
  const { page, open, signIn } = await person('Mia', 'wide');
  await open('/');
  await signIn('+12025550116');
  await page.getByRole('button', { name: 'Your page' }).click();
  await page.waitForURL('**/storefront');
  await page.getByRole('button', { name: 'FOLLOWERS' }).click();
  await page.getByText('@hana_ito').waitFor();
  await page.goBack();
  await openTab(page, 'Clips');
  await page.getByText('Customer Reviews').click();
  await page.getByText('wren_callaghan').waitFor();
});

walk('a seller adds a product to her inventory, edits it and deletes it again', async ({ person }) => {
  const { page, open, signIn } = await person('Mia');
  await open('/storefront');
  await signIn('+12025550116');
  await openTab(page, 'Inventory');
  await page.getByRole('button', { name: 'Add a product' }).click();
  await page.getByRole('button', { name: 'Add Image' }).click();
  await chooseFromLibrary(page, 'backend/seed/media/products/barnaby-bear.webp');
  await page.getByLabel('Image 1', { exact: true }).waitFor();
  const name = page.getByPlaceholder('Product Name', { exact: true });
  const save = page.getByRole('button', { name: 'Save', exact: true });
  await name.fill('Sleepy Bear');
  await page.getByPlaceholder('Description', { exact: true }).fill('Yawns when hugged.');
  await page.getByPlaceholder('$0.00', { exact: true }).fill('25');
  await save.click();

  await page.getByText('Sleepy Bear', { exact: true }).click();
  await name.fill('Wide-Awake Bear');
  await save.click();
  await page.getByLabel('What to do with Wide-Awake Bear').click();
  await page.getByRole('menu').waitFor();
  await page.goBack();
  await page.getByRole('menu').waitFor({ state: 'detached' });
  await page.getByLabel('What to do with Wide-Awake Bear').click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await page.getByText('Wide-Awake Bear').waitFor({ state: 'detached' });

  await page.getByText('Pepper the Cat', { exact: true }).click();
  await page.getByRole('button', { name: 'Advanced Settings' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await name.waitFor({ state: 'detached' });
  await page.getByText('Pepper the Cat').waitFor({ state: 'detached' });
  await page.goBack();
  await page.waitForURL('**/storefront');
});
