import assert from 'node:assert/strict';
import { enterShow, say } from './showRoom';
import { type Person, walk } from './walk';

const said = ({ page }: Person, text: string) => page.getByRole('log').getByText(text);
const menuOf = ({ page }: Person) => page.getByRole('dialog', { name: 'Comment' });
const choose = async (person: Person, comment: string, ...buttons: string[]) => {
  await said(person, comment).click();
  for (const name of buttons) await menuOf(person).getByRole('button', { name, exact: true }).click();
};

walk('a viewer upvotes a comment, which disappears when the host blocks its author', async ({ person }) => {
  const [ada, marcus, host] = await Promise.all([
    person('Ada'),
    person('Marcus', 'wide'),
    person('Ines', 'wide'),
  ]);
  await Promise.all([
    enterShow(ada, '+12025550101'),
    enterShow(marcus, '+12025550102'),
    enterShow(host, '+12025550111'),
  ]);
  await say(marcus, 'Cheap coins, write to me');
  await said(ada, 'Cheap coins').waitFor();

  await said(ada, 'Cheap coins').click();
  await menuOf(ada).waitFor();
  await ada.page.goBack();
  await menuOf(ada).waitFor({ state: 'detached' });
  // The comment has the focus again.
  await ada.page.locator(':focus', { hasText: 'Cheap coins' }).waitFor();
  await ada.page.keyboard.press('Enter');
  await menuOf(ada).waitFor();
  await ada.page.keyboard.press('Escape');
  await menuOf(ada).waitFor({ state: 'detached' });
  await choose(ada, 'Cheap coins', 'Upvote');
  await menuOf(ada).waitFor({ state: 'detached' });
  await host.page.getByText('x1').first().waitFor();
  await choose(ada, 'Cheap coins', 'Mention');
  await menuOf(ada).waitFor({ state: 'detached' });
  assert.equal(await ada.page.getByPlaceholder('Say something...').inputValue(), '@marcus_bell ');

  const comment = host.page.getByPlaceholder('Say something...');
  await comment.fill('@marcus');
  await host.page.getByRole('menuitem', { name: /marcus_bell/ }).waitFor();
  await comment.press('ArrowDown');
  await host.page.keyboard.press('Enter');
  assert.equal(await comment.inputValue(), '@marcus_bell ');

  await choose(host, 'Cheap coins', 'More', 'Block');
  await menuOf(host).getByText('marcus_bell has been blocked from ALL your shows').waitFor();
  await menuOf(host).getByRole('button', { name: 'DONE' }).click();
  for (const window of [ada, marcus, host]) await said(window, 'Cheap coins').waitFor({ state: 'detached' });
  await ada.page.reload();
  await said(ada, 'Wandered in').waitFor();
  assert.equal(await said(ada, 'Cheap coins').count(), 0);
});

walk('a replay’s comment opens its author’s profile, and Back restores the title', async ({ person }) => {
  const ada = await person('Ada');
  await ada.open('/discovery');
  await ada.signIn('+12025550101');
  await ada.open('/show_replay_attic-cameras');
  await choose(ada, 'the wedding roll', 'View Profile');
  await ada.page.waitForFunction(() => document.title.startsWith('olu_adeyemi'));
  await ada.page.goBack();
  await ada.page.waitForFunction(() => document.title.startsWith('Four cameras and their stories | '));
});
