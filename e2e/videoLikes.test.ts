import type { Page } from 'playwright-core';
import { drag, walk } from './walk';

const swipeToReview = async (page: Page) => {
  const review = page.getByText('june-moon-vase').filter({ visible: true });
  await page.getByRole('button', { name: 'Unmute' }).waitFor();
  while (!(await review.count())) {
    await drag(page, 500);
    await page.waitForTimeout(1000);
  }
};
const seeLikes = (page: Page, count: number) =>
  page.getByText(`${count} Likes`).filter({ visible: true }).waitFor();

walk('two users like the same review, one of them after signing in', async ({ person }) => {
  const ada = await person('Ada');
  await ada.open('/');
  await ada.signIn('+12025550101');
  const { page, open } = await person('Visitor');
  await open('/');
  await Promise.all([swipeToReview(ada.page), swipeToReview(page)]);

  await ada.page.getByRole('button', { name: 'Like', exact: true }).click();
  await seeLikes(page, 35);

  await page.getByRole('button', { name: 'Like', exact: true }).click();
  await page.getByRole('textbox', { name: 'Phone number' }).fill('2025550108');
  await page.getByRole('button', { name: 'Next' }).click();
  const cells = page.getByTestId('login_sms_input');
  await cells.waitFor();
  await cells.fill(
    await page.evaluate(async () => (await (await fetch('/sms-codes/+12025550108')).json()).code),
  );
  await seeLikes(ada.page, 36);
});
