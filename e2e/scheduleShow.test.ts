import assert from 'node:assert/strict';
import { format } from 'date-fns/format';
import { chooseFromLibrary } from './camera';
import { waitUntilPlaying } from './waitUntilPlaying';
import { pressTwice, walk } from './walk';

const DAY = 86_400_000;

walk('a seller schedules a show, a buyer finds it, and the seller deletes it', async ({ person }) => {
  const [{ page, open, signIn }, buyer] = await Promise.all([person('Mia'), person('Marcus')]);
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const typeInto = async (field: string, keys: string) => {
    await page.getByLabel(field, { exact: true }).click({ position: { x: 20, y: 20 } });
    await page.keyboard.type(keys);
  };
  const setDate = async (days: number) => {
    const date = Date.now() + days * DAY;
    await typeInto('Date', format(date, 'MMddyyyy'));
    await typeInto('Time', format(date, 'hhmmaa'));
    await page.getByText(format(date, 'MMM dd yyyy hh:mm bb')).waitFor();
  };
  await open('/me');
  await signIn('+12025550116');

  await button('Schedule a Show').click();
  const title = page.getByPlaceholder('Show Title');
  const history = () => page.evaluate('[location.pathname, navigation.currentEntry.index].join()');
  const form = await history();
  await title.fill('Bears');
  for (const answer of [false, false, true]) {
    await page.evaluate(
      `window.asked = 0; window.confirm = () => { asked++; return ${answer}; }; history.back()`,
    );
    await page.waitForFunction('asked');
    if (answer) await title.waitFor({ state: 'detached' });
    else await page.waitForFunction('navigation.currentEntry.index > 0 && location.pathname === "/schedule"');
    assert.equal(await page.evaluate('asked'), 1);
    assert.equal((await history()) === form, !answer);
  }

  await button('Schedule a Show').click();
  await button('Image Cover').click();
  await chooseFromLibrary(page, 'backend/seed/media/products/barnaby-bear.webp', { confirm: true });
  await title.fill('Bears on Sunday');
  await button('Add Events').click();
  await page.getByText('Opening stalls').click();
  await button('Date/Time').click();
  await setDate(3);
  await page.getByText('Selected event is not within range of the date').waitFor();
  await page.getByText('This field is required').waitFor();
  await button('Video Preview').click();
  await chooseFromLibrary(page, 'backend/seed/media/films/welcome.mp4', { confirm: true });
  assert.equal(await button('Next').isEnabled(), false);
  await setDate(0.02);
  // The press on "Next" also ends the input of the date, which is checked only then.
  await typeInto('Date', '02312030');
  await button('Next').click({ force: true });
  await page.getByText('Please enter a valid date').waitFor();
  await setDate(0.02);
  // An incomplete time must not clear the chosen date.
  await page.keyboard.press('Backspace');
  await pressTwice(button('Next'), button('Confirm'));
  await waitUntilPlaying(page, 'blob:');

  let sendOn = () => {};
  const isHeld = new Promise<void>((resolve) => {
    sendOn = resolve;
  });
  await page.route('**/files/**', async (route) => {
    await isHeld;
    await route.continue();
  });
  await button('Confirm').click();
  await page.getByText('Uploading 0%').waitFor();
  // During the upload, Back must do nothing, and must not ask for confirmation either.
  const review = await history();
  for (let press = 0; press < 2; press++) {
    await page.evaluate('history.back()');
    await page.waitForTimeout(400);
  }
  assert.deepEqual([await history(), await page.evaluate('asked')], [review, 1]);
  sendOn();
  await page.waitForURL('**/upcoming_show_*');
  const room = new URL(page.url()).pathname;

  await buyer.open('/discovery');
  await buyer.page.getByLabel('Cuddle Post: Bears on Sunday').first().waitFor();

  await page.goBack();
  await button('Schedule a Show').waitFor();
  assert.doesNotMatch(page.url(), /schedule/);
  await open(room);
  await button('Show actions').click();
  await button('Start Streaming').click();
  await page.getByRole('radio', { name: 'Bears on Sunday', checked: true }).waitFor();
  await pressTwice(button('Next'), button('Go Live'));
  assert.equal(await page.getByRole('timer').count(), 0);

  // The host has left the show's preparation page without going live. That must not change the announced show.
  await Promise.all([open(room), buyer.open(room)]);
  await buyer.page.getByText('Bears on Sunday').first().waitFor();
  await button('Show actions').click();
  await button('Delete Show').click();
  await buyer.page.getByText('Bears on Sunday').first().waitFor({ state: 'detached' });
});
