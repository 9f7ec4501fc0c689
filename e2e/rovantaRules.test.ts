import assert from 'node:assert/strict';
import { openTab, walk } from './walk';

walk('a seller creates an auto-reply rule through a link, and later edits and deletes it', async (world) => {
  const { page, open, dialogs } = await world.person('Mia');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const choice = (name: string) => page.getByRole('radio', { name, exact: true });
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const tile = (name: string) => page.getByRole('group', { name });
  const fromMenu = async (rule: string, name: string) => {
    await tile(rule).getByLabel('More').click();
    await page.getByRole('menuitem', { name }).click();
  };

  await open('/rovanta/start');
  await page.getByPlaceholder('000-000-0000').fill('2025550116');
  await button('Next').click();
  const codeField = page.getByTestId('login_sms_input');
  await codeField.waitFor();
  await codeField.fill((await (await fetch(`${world.address}/sms-codes/+12025550116`)).json()).code);

  await field('Rovanta Name').fill('Bunny week');
  await button('Select Destination').click();
  await choice('Product').click();
  await button('See More').click();
  await field('Search...').waitFor();
  await choice('Barnaby the Bear').waitFor();
  await field('Search...').fill('clover');
  await choice('Barnaby the Bear').waitFor({ state: 'detached' });
  await choice('Clover the Bunny').click();
  await button('OK').click();
  await button('Select Account').click();
  await choice('mia_tanaka').click();
  await page.getByRole('checkbox', { name: 'Existing Post' }).click();
  await choice('New in: Clover the Bunny').click();
  await field('Word1,Word2,Word3').fill('BUNNY');
  for (const reply of ['One', 'Two', 'Three']) await field(`Response ${reply}`).fill('Sent!');
  assert.ok(await button('Save & Activate').isDisabled());
  await field('Type your response here').fill('Clover is waiting');
  await page.evaluate(
    `window.kept = 0; window.confirm = (question) => !question.startsWith('Discard') || !++kept`,
  );
  await button('Cancel').click();

  world.allowConsoleErrors(/status of 429/);
  await page.route(
    '**/post-links/post-links',
    async (route) => {
      // Back must be ignored until the response arrives.
      await page.evaluate('history.back()');
      await page.waitForTimeout(400);
      await route.fulfill({ status: 429, json: { message: 'Too fast.' } });
    },
    {
      times: 1,
    },
  );
  await Promise.all([page.waitForEvent('dialog'), button('Save & Activate').click()]);
  assert.match(dialogs.at(-1) ?? '', /saving the post link\. Please try again later!\nToo fast\.$/);
  await button('Save & Activate').click();
  await button('Done').click();

  await openTab(page, 'Rovanta');
  await fromMenu('Bunny week', 'Unpublish');
  await tile('Bunny week').getByText('Draft').waitFor();
  await fromMenu('Bunny week', 'Edit');
  await choice('New in: Clover the Bunny').waitFor();
  assert.equal(await field('Word1,Word2,Word3').isEditable(), false);
  await field('Rovanta Name').fill('Bunny month');
  await button('Save & Activate').click();
  await button('Done').click();
  await tile('Bunny month').getByText('Published', { exact: true }).waitFor();
  assert.equal(await page.evaluate('kept'), 1);

  await fromMenu('Bunny month', 'Delete');
  await tile('Bunny month').waitFor({ state: 'detached' });
});

walk('a seller is asked to sign in on the auto-reply pages, and then sees her rule', async ({ person }) => {
  const { page, open, signIn, dialogs } = await person('Mia');
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await open('/storefront/rovantas');
  await button('Create Rovanta').click();
  await page.getByPlaceholder('000-000-0000').waitFor();

  for (const path of ['/rovanta/setup', '/rovanta/edit?id=adopt-barnaby']) {
    await open(path);
    await page.getByText('Please sign in first.').waitFor();
  }
  await signIn('+12025550116');
  await page.getByText('New in: Barnaby the Bear').waitFor();
  assert.deepEqual(dialogs, []);
});
