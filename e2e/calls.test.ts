import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { enterShow } from './showRoom';
import { type Person, pressTwice, turnTab, walk } from './walk';

const button = ({ page }: Person, name: string) => page.getByRole('button', { name, exact: true });
const press = async (person: Person, ...names: string[]) => {
  for (const name of names) await button(person, name).last().click();
};
/** Waits until this page uses the camera or the microphone, or with `expected` false until it uses neither. */
const waitUntilFilming = (page: Page, expected: boolean) =>
  page.waitForFunction(
    (isExpected) =>
      [...document.querySelectorAll('video')].some(
        ({ srcObject }) =>
          srcObject instanceof MediaStream &&
          srcObject.getTracks().some(({ label, readyState }) => /fake/i.test(label) && readyState === 'live'),
      ) === isExpected,
    expected,
  );
const text = ({ page }: Person, words: string | RegExp) => page.getByText(words, { exact: true });

walk('a randomly picked viewer declines the host’s call, and answers the next one', async ({ person }) => {
  const [host, ada, marcus] = await Promise.all([person('Ines'), person('Ada'), person('Marcus', 'wide')]);
  await Promise.all([
    enterShow(host, '+12025550111'),
    enterShow(ada, '+12025550101'),
    enterShow(marcus, '+12025550102'),
  ]);

  await press(host, 'Show actions', 'Start a Call');
  await host.page.getByRole('radio', { name: 'Random' }).click();
  await press(host, 'Next');
  for (const viewer of [ada, marcus]) await text(viewer, 'Selecting Winner').waitFor();
  assert.equal(await button(ada, 'Select').count(), 0);
  await press(host, 'Select');

  const waiting = await text(host, /^Waiting for .+ to answer$/).innerText();
  const [guest, other] = waiting.includes('marcus') ? [marcus, ada] : [ada, marcus];
  await press(guest, 'Decline');
  await text(host, /have declined the call$/).waitFor();
  await press(host, 'Go back');
  await text(host, 'Calling...').waitFor({ state: 'detached' });

  await press(host, 'Show actions', 'Call History');
  await host.page.getByRole('radio').click();
  await pressTwice(button(host, 'Next').last(), button(host, 'End Call'));
  await press(guest, 'Answer');
  await text(host, 'Calling...').waitFor({ state: 'detached' });
  await other.page.waitForFunction(
    () =>
      [...document.querySelectorAll('video')].filter((film) => film.srcObject && film.videoWidth).length > 1,
  );

  // The guest opens the show in a second tab. Only the tab in front may use the camera and the microphone.
  const first = guest.page;
  await waitUntilFilming(first, true);
  const second = await first.context().newPage();
  await turnTab(first, 'hidden');
  await second.goto(first.url());
  await waitUntilFilming(second, true);
  await waitUntilFilming(first, false);
  await turnTab(second, 'hidden');
  await turnTab(first, 'visible');
  await waitUntilFilming(first, true);
  await waitUntilFilming(second, false);
  await second.close();

  await press(host, 'Show actions', 'End the Current Call');
  await button(guest, 'End call').waitFor({ state: 'detached' });
  await button(host, 'Start a Call').waitFor();
});
