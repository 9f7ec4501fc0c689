import assert from 'node:assert/strict';
import { createFeedbackLink } from '@backend/handlers/accounts/feedbackLinks';
import { PUPIL } from '@backend/seed/lessons';
import { setLessonsViewed, walk } from './walk';

walk('a seller signs in through her feedback link, and views her lessons', async (world) => {
  setLessonsViewed(false);
  const { page, open, dialogs } = await world.person('Mia');
  world.allowConsoleErrors(/status of 404/);
  await Promise.all([page.waitForEvent('dialog'), open('/slacklogin?uuid=guessed')]);
  assert.match(dialogs.join(), /The link you clicked is invalid\./);

  await open(createFeedbackLink(world.market.documents, PUPIL));
  await page.waitForFunction((uid) => globalThis.cloud?.auth.currentUser?.uid === uid, PUPIL);
  await open('/discovery');

  await page.getByRole('button', { name: /Close Window \(\ds\)/, disabled: true }).waitFor();
  await page.getByRole('button', { name: 'Close Window', exact: true }).click();

  await page.getByText('Read More').click();
  await page.frameLocator('iframe').getByText('One product, ten seconds').waitFor();
  await Promise.all([
    page.waitForResponse((answer) => answer.url().endsWith('/viewed-onboarding-pushes') && answer.ok()),
    page.getByText('Post a Clip').click(),
  ]);
  await page.getByRole('button', { name: 'Select from computer' }).waitFor();
});

walk('the first press on the gift button shows a tutorial video, which can be closed', async (world) => {
  const { page, open, signIn } = await world.person('Ada');
  await open('/discovery');
  await signIn('+12025550101');
  await open('/live_show_kiln-opening?present=listing_rainy-day-teapot');
  await page.getByRole('button', { name: 'Send as a gift' }).click();
  const film = page.locator('video[src*="gift_tutorial"]');
  await film.waitFor();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await film.waitFor({ state: 'detached' });
  await page.getByText('Buy Now').waitFor();
});
