import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { turnTab, waitForFocus, walk } from './walk';
import { comesIntoView } from './withinReach';

const findOverlap = async (controls: Locator[]) => {
  const boxes = await Promise.all(controls.map((control) => control.boundingBox()));
  for (const [place, a] of boxes.entries()) {
    const covered = boxes.findIndex(
      (b, other) =>
        other > place &&
        a &&
        b &&
        a.x < b.x + b.width &&
        b.x < a.x + a.width &&
        a.y < b.y + b.height &&
        b.y < a.y + a.height,
    );
    if (covered > 0) return `${controls[place]} lies on ${controls[covered]}`;
  }
};
/** Checks that every control can be pressed, and that none overlaps another once the layout has settled. */
const expectApart = async (page: Page, controls: Locator[]) => {
  for (const control of controls) await control.click({ trial: true });
  let overlap = await findOverlap(controls);
  for (let tries = 0; overlap && tries < 50; tries++) {
    await page.waitForTimeout(100);
    overlap = await findOverlap(controls);
  }
  assert.equal(overlap, undefined);
};

/** Looks only at animations with keyframes: the next show's video fades in by a transition. */
const isNothingFadingOut = () =>
  document
    .getAnimations()
    .every(
      (animation) =>
        !(animation instanceof CSSAnimation) || animation.effect?.getTiming().fill !== 'backwards',
    );

walk('a visitor finds a live show, opens it and goes back', async ({ person }) => {
  const { page, open } = await person('Newcomer');
  await open('/discovery');
  await page.getByRole('heading', { name: 'Live Events Calendar' }).waitFor();
  await page.getByRole('link', { name: 'Kiln opening' }).click();
  await page.waitForURL('**/live_show_kiln-opening');
  await page.goBack();
  await page.getByRole('link', { name: 'Kiln opening' }).click({ trial: true });
});

walk('in a wide window, arrows switch the featured show, and chips filter the shows', async ({ person }) => {
  const [ada, ben] = await Promise.all([person('Ada', 'wide'), person('Ben', 'wide')]);
  const { page, open } = ada;
  await open('/discovery');
  const talk = page.getByRole('log');
  await talk.getByText('He goes up for auction right now').waitFor();
  await page.getByRole('button', { name: 'Next show' }).click();
  await talk.getByText('He goes up for auction right now').waitFor({ state: 'detached' });
  await page.waitForFunction(isNothingFadingOut);
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.waitForTimeout(150);
  assert.ok(await page.evaluate(isNothingFadingOut), 'the picture of the show before comes back');
  await page.getByRole('button', { name: 'Previous show' }).click();
  await talk.getByText('He goes up for auction right now').waitFor();

  await page.getByRole('tab', { name: 'Home & Garden' }).click();
  await page.waitForURL('**/discovery/home-garden');
  await page.getByRole('link', { name: 'Denim hour' }).waitFor({ state: 'detached' });
  await page.getByRole('link', { name: 'Plant clinic' }).waitFor();
  await ben.open('/discovery/home-garden');
  await ben.page.getByRole('tab', { name: 'Home & Garden', selected: true }).waitFor();
});

walk(
  'the controls of a show neither overlap nor are cut off, in a preview or a low window, and a pressed chip keeps the focus',
  async ({ person }) => {
    const { page, open } = await person('Ada', 'wide');
    await page.setViewportSize({ width: 1366, height: 650 });
    await open('/discovery/category/row-style');
    await page.getByRole('button', { name: 'Back' }).waitFor();
    const chip = page.getByRole('tab', { name: 'Collectibles' });
    await chip.press('Enter');
    await page.waitForURL('**/discovery/collectibles');
    await waitForFocus(chip);
    assert.equal(await page.getByRole('tab', { name: 'Discover', includeHidden: true }).count(), 1);

    const controls = [
      page.getByRole('button', { name: /^Auction: / }),
      ...['Follow', 'See All', 'Report', 'Share', 'Send a bolt'].map((name) =>
        page.getByRole('button', { name }).first(),
      ),
    ];
    await expectApart(page, [page.getByPlaceholder('Say something'), ...controls]);
    await page.getByRole('button', { name: 'See All' }).first().click();
    await page.getByText('$140.00').click();
    await comesIntoView(page.getByRole('button', { name: 'Buy Now' }));

    await open('/live_show_ember-night');
    for (const [width, height] of [
      [844, 390],
      [683, 328],
    ] as const) {
      await page.setViewportSize({ width, height });
      await expectApart(page, [page.getByRole('button', { name: 'Other prices' }), ...controls]);
    }
  },
);

walk('a show that has ended is gone when the viewer returns to the Discover tab', async ({ person }) => {
  const [viewer, host] = await Promise.all([person('Viewer'), person('Amara', 'wide')]);
  await viewer.open('/discovery');
  const denim = viewer.page.getByRole('button', { name: 'Loomhouse: Denim hour' });
  await denim.waitFor();
  await viewer.page.getByRole('tab').last().click();

  await host.open('/discovery');
  await host.signIn('+12025550120');
  const status = await host.page.evaluate(async () => {
    const headers = { authorization: `Bearer ${await cloud.auth.currentUser?.getIdToken()}` };
    return (await fetch('/v1/live-streams/denim-hour:finish', { method: 'POST', headers })).status;
  });
  assert.ok(status < 300, `ending the show failed with status ${status}`);
  await viewer.page.getByRole('tab', { name: 'Discover' }).click();
  await denim.waitFor({ state: 'detached' });
});

walk(
  'a viewer who waits in Discover for a show stays in it, and can finish a comment, once it is on air',
  async (world) => {
    const { documents } = world.market;
    const { page, open, signIn } = await world.person('Marcus', 'wide');
    await open('/discovery');
    await signIn('+12025550102');
    await page.getByRole('button', { name: 'Cuddle Post: Barnaby and friends move out' }).click();
    const id = 'barnaby-and-friends';
    documents.set('liveStreams/bears', {
      ...documents.get('liveStreams/new-drop'),
      title: 'The bears are here',
      upcomingShow: { ...documents.get(`upcomingShows/${id}`), id },
      primary: {
        userId: 'cuddlepost',
        profile: { storeFrontName: 'Cuddle Post' },
        status: { initialized: true, finished: false, aborted: false },
      },
    });
    documents.update(`upcomingShows/${id}`, { liveStreamId: 'bears' });
    await page.getByText('The bears are here').waitFor();
    const comment = page.getByPlaceholder('Say something');
    await comment.fill('How tall is Barnaby?');
    // The rows refresh when the viewer returns from another tab.
    await turnTab(page, 'hidden');
    await turnTab(page, 'visible');
    await page.getByRole('button', { name: 'Cuddle Post: The bears are here' }).waitFor();
    assert.equal(await comment.inputValue(), 'How tall is Barnaby?');
  },
);
