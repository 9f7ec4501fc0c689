import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { enterShow, say } from './showRoom';
import { drag, walk } from './walk';

/** Waits until the text's font draws 🎉 in colour, even on a system without an emoji font. */
const drawsEmoji = async (text: Locator) => {
  const { fontFamily } = await text.evaluate((element) => getComputedStyle(element));
  await text.page().waitForFunction((family) => {
    const drawing = document.createElement('canvas').getContext('2d');
    if (!drawing) return false;
    drawing.font = `16px ${family}`;
    drawing.fillText('🎉', 0, 16);
    const { data } = drawing.getImageData(0, 0, 16, 16);
    return data.some((value, at) => at % 4 < 3 && value > 0);
  }, fontFamily);
};

/** Resolves to the distance, in px, by which the list of comments slides up when the next comment arrives. */
const nextSlide = (talk: Locator) =>
  talk.evaluate(
    (rows) =>
      new Promise<number>((resolve) => {
        rows.animate = (frames, options) => {
          const [{ transform }] = frames as [{ transform: string }];
          resolve(new DOMMatrix(transform).f);
          return Element.prototype.animate.call(rows, frames, options);
        };
      }),
  );

walk('in a show’s chat, new comments do not scroll a viewer who reads older ones', async ({ person }) => {
  const [viewer, host] = await Promise.all([person('Marcus'), person('Ines', 'wide')]);
  await Promise.all([enterShow(viewer, '+12025550102'), enterShow(host, '+12025550111')]);

  const slide = nextSlide(viewer.page.getByRole('log'));
  await say(viewer, '🎉 Good morning! Is the blue one food safe?');
  // Up to five comments can arrive together.
  const distance = await slide;
  assert.ok(distance > 0 && distance < 400, `the comments slid up by ${distance} px`);
  await viewer.page.getByText('Is the blue one food safe?').waitFor();
  await host.page.getByText('Is the blue one food safe?').waitFor();
  await drawsEmoji(host.page.getByText('🎉'));

  const talk = viewer.page.getByRole('log');
  const earlier = talk.getByText('Wandered in from the card stream');
  await drag(viewer.page, -150);
  await viewer.page.waitForTimeout(500);
  const place = async () => (await earlier.boundingBox())?.y ?? Number.NaN;
  const before = await place();
  for (const answer of ['It is!', 'All of them are', 'Even the lids']) await say(host, answer);
  const newMessages = viewer.page.getByText('New Messages (3)');
  await newMessages.waitFor();
  // The follow card takes room from the list. The browser then scrolls by whole pixels, so a fraction may remain.
  const moved = Math.abs((await place()) - before);
  assert.ok(moved < 1, `the comment moved by ${moved} px`);
  await newMessages.click();
  await talk.getByText('Even the lids').waitFor();
  await newMessages.waitFor({ state: 'detached' });
});

walk('the server marks a window as offline when it disconnects', async ({ person }) => {
  const [ann, annElsewhere] = await Promise.all([person('Ann'), person('Ann elsewhere', 'wide')]);
  await Promise.all([ann.open('/'), annElsewhere.open('/')]);
  const uid = await ann.signIn('+15550102');
  assert.equal(await annElsewhere.signIn('+15550102'), uid);
  await ann.page.evaluate(async (id) => {
    const device = cloud.database().ref(`/status/${id}/devices/phone`);
    await device.onDisconnect().update({ state: 'offline' });
    await device.update({ state: 'online' });
  }, uid);

  const seeState = (wanted: string) =>
    annElsewhere.page.evaluate(
      ([id, state]) =>
        new Promise<void>((resolve) => {
          const device = cloud.database().ref(`/status/${id}/devices/phone/state`);
          device.on('value', (seen) => seen.val() === state && resolve());
        }),
      [uid, wanted],
    );
  await seeState('online');
  await ann.vanish();
  await seeState('offline');
});
