import type { Page } from 'playwright-core';
import { recordVideo } from './camera';
import { openTab, walk } from './walk';

const [ADA, MIA] = ['+12025550101', '+12025550116'];
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

walk('a buyer reviews an order with a video, and the seller sends a thank-you video', async ({ person }) => {
  const [ada, mia] = await Promise.all([person('Ada'), person('Mia', 'wide')]);
  await Promise.all([ada.open('/me'), mia.open('/storefront')]);
  await Promise.all([ada.signIn(ADA), mia.signIn(MIA)]);
  await openTab(ada.page, 'Purchases');
  await openTab(mia.page, 'Orders');
  for (const { page } of [ada, mia]) await button(page, /3 items/).click();

  await button(ada.page, 'Review').click();
  await ada.page.getByRole('radio', { name: 'Love it' }).click();
  await ada.page.getByText('Cuddle Post is The Best! I Love Everything.').waitFor();
  await button(ada.page, 'Next').click();
  await recordVideo(ada.page, { confirm: true });
  await button(mia.page, 'Play').waitFor();

  await button(mia.page, 'Submit Thank You').click();
  await recordVideo(mia.page, { confirm: true });
  await button(mia.page, 'Sent').waitFor();
  await button(ada.page, 'Play').waitFor();

  await ada.page.getByLabel('What to do with this review').click();
  await ada.page.getByRole('menuitem', { name: 'Delete' }).click();
  await button(ada.page, 'Review').waitFor();
  await button(mia.page, 'Play').waitFor({ state: 'detached' });
});
