import assert from 'node:assert/strict';
import { basename } from 'node:path';
import type { Locator } from 'playwright-core';
import { waitUntilPlaying } from './waitUntilPlaying';
import { drag, openTab, turnTab, walk } from './walk';

walk('a replay plays in a browser that reports "maybe" for playlist support', async ({ person }) => {
  const { page, open } = await person('Visitor');
  await page.addInitScript('HTMLMediaElement.prototype.canPlayType = () => "maybe"');
  await page.route('**/recording/*', (route) =>
    route.fulfill({ path: `e2e/playlist/${basename(route.request().url())}` }),
  );
  await page.route('**/v1/home/feeds*', async (route) => {
    const { sessionId, feeds } = await (await route.fetch()).json();
    const replay = feeds.find(({ feedType }: { feedType: string }) => feedType === 'REPLAY');
    assert.ok(replay, 'the feed has no replay');
    replay.liveStream.masterPlaylist = '/recording/master.m3u8';
    await route.fulfill({ json: { sessionId, feeds: [replay] } });
  });
  await open('/');
  await waitUntilPlaying(page, 'blob:');
});

walk('the current video keeps playing when the window changes from wide to narrow', async ({ person }) => {
  const { page, open } = await person('Visitor', 'wide');
  await open('/mossandclay/clips');
  await page.getByRole('button', { name: 'Harbor Blue in the morning sun' }).click();
  await waitUntilPlaying(page, 'glaze-in-the-sun');
  await page.keyboard.press('ArrowDown');
  await waitUntilPlaying(page, 'june-moon-vase');
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await waitUntilPlaying(page, 'june-moon-vase');
});

walk(
  'a clip that fails to load stops its spinner, and plays when the user returns to the tab',
  async (world) => {
    world.allowConsoleErrors(/404/);
    const { page, open } = await world.person('Visitor');
    const source = '**/glaze-in-the-sun.mp4';
    await page.route(source, (route) => route.fulfill({ status: 404 }));
    await open('/mossandclay/clips');
    await page.getByRole('button', { name: 'Harbor Blue in the morning sun' }).click();
    const visible = (control: Locator) => control.filter({ visible: true }).first();
    await visible(page.getByText('Same glaze, same kiln')).waitFor();
    await visible(page.getByRole('progressbar')).waitFor({ state: 'hidden' });
    await page.unroute(source);
    await turnTab(page, 'hidden');
    await turnTab(page, 'visible');
    await waitUntilPlaying(page, 'glaze-in-the-sun');
  },
);

/** Makes the page behave as on an iPhone in Low Power Mode: without a press, not even a muted video starts. */
const SAVE_POWER = `
  let isPressed = false;
  addEventListener('click', () => {
    isPressed = true;
    setTimeout(() => (isPressed = false));
  }, true);
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function () {
    if (isPressed) return play.call(this);
    this.isHeldBack = true;
    return Promise.reject(new DOMException('A press is missing', 'NotAllowedError'));
  };
  HTMLMediaElement.prototype.setAttribute = function (name, value) {
    if (name.toLowerCase() === 'autoplay') this.isHeldBack = true;
    else Element.prototype.setAttribute.call(this, name, value);
  };`;

walk('the first press starts videos that an iPhone in Low Power Mode holds back', async ({ person }) => {
  // Live video has a `srcObject`, while the videos of the feed beneath the show have a `src`.
  for (const [path, source] of [
    ['/', 'src'],
    ['/live_show_kiln-opening', 'srcObject'],
  ] as const) {
    const { page, open } = await person(path);
    await page.addInitScript(SAVE_POWER);
    await open(path);
    const shows = (state: string) =>
      page.waitForFunction(
        `[...document.querySelectorAll('video')].some((film) => film.isHeldBack && film.${source} && ${state})`,
      );
    await shows('film.readyState > 2');
    await page.touchscreen.tap(195, 300);
    await shows('film.currentTime > 0.2');
  }
});

/**
 * Makes the page behave as in Safari, which refuses to start a new video with sound after a swipe. Only what plays or
 * loads during a press may start with sound later.
 */
const KEEP_QUIET = `
  let allowed = [];
  addEventListener('click', () => {
    allowed = [...document.querySelectorAll('video')].filter((film) => !film.paused);
  }, true);
  const { load, play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.load = function () {
    if (window.event?.type === 'click') allowed.push(this);
    load.call(this);
  };
  HTMLMediaElement.prototype.play = function () {
    if (this.muted || allowed.includes(this)) return play.call(this);
    // Keeps \`autoplay\` from starting it.
    this.pause();
    return Promise.reject(new DOMException('A tap is missing', 'NotAllowedError'));
  };`;

walk('in Safari, the next clip starts without sound after a swipe', async ({ person }) => {
  const { page, open } = await person('Visitor');
  await page.addInitScript(KEEP_QUIET);
  await open('/mossandclay/clips');
  await page.getByRole('button', { name: 'Harbor Blue in the morning sun' }).click();
  await waitUntilPlaying(page, 'glaze-in-the-sun');
  await page.getByRole('button', { name: 'Unmute' }).last().click();
  await page.getByRole('button', { name: 'Mute', exact: true }).last().waitFor();
  await drag(page, 500, 700);
  await waitUntilPlaying(page, 'june-moon-vase');
  await page.getByRole('button', { name: 'Unmute' }).last().click();
  await page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some((film) => !film.paused && !film.muted),
  );
});

walk(
  'in Safari, the video of an announced show starts without sound after a press on an arrow key',
  async ({ person }) => {
    const { page, open } = await person('Visitor');
    await page.addInitScript(KEEP_QUIET);
    await open('/discovery');
    await page.getByRole('button', { name: 'Little Orbit: Sparkle hour' }).click();
    await page.getByRole('button', { name: 'Unmute' }).last().click();
    await page.getByRole('button', { name: 'Mute', exact: true }).last().waitFor();
    await page.keyboard.press('ArrowDown');
    await waitUntilPlaying(page, 'barnaby-and-friends');
    await page.getByRole('button', { name: 'Unmute' }).last().click();
    await page.waitForFunction(() =>
      [...document.querySelectorAll('video')].some((film) => film.src && !film.paused && !film.muted),
    );
  },
);

walk(
  'in Safari, a store’s reel starts without sound after the user has unmuted the feed',
  async ({ person }) => {
    const { page, open } = await person('Visitor');
    await page.addInitScript(KEEP_QUIET);
    await open('/');
    await page.getByText('Harbor Blue in the morning sun').waitFor();
    await page.getByRole('button', { name: 'Unmute' }).first().click();
    await page.getByRole('button', { name: 'Mute' }).first().waitFor();
    await page.getByRole('tab', { name: 'Discover' }).click();
    await page.getByText('Cuddle Post', { exact: true }).first().click();
    await waitUntilPlaying(page, 'cuddlepost');
    await page.getByRole('button', { name: 'Unmute preview' }).waitFor();
  },
);

/** Counts the live videos that are heard. Their sound plays in elements outside the document. */
const COUNT_VOICES = `
  const players = new Set();
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function () {
    players.add(this);
    return play.call(this);
  };
  window.voices = () => [...players].filter((player) => player.srcObject && !player.muted && !player.paused).length;`;

walk(
  'a viewer hears only the show or clip in front, and the show before again after going back',
  async ({ person }) => {
    const { page, open } = await person('Visitor');
    await page.addInitScript(COUNT_VOICES);
    const hears = (count: number) => page.waitForFunction(`voices() === ${count}`);
    const unmute = () => page.getByRole('button', { name: 'Unmute' }).last().click();
    await open('/live_show_kiln-opening');
    await unmute();
    await hears(1);
    await page.getByText('Makers Market', { exact: true }).click();
    await page.getByRole('link', { name: 'Little Orbit - Sparkle hour' }).click();
    await page.waitForURL('**/live_show_sparkle-hour*');
    await hears(0);
    await unmute();
    await hears(1);
    await page.getByRole('button', { name: 'Mute' }).last().click();
    await hears(0);
    await page.goBack();
    await hears(1);
    await page.goBack();
    await page.getByText('Moss & Clay', { exact: true }).first().click();
    await openTab(page, 'Clips');
    await hears(1);
    await page.getByRole('button', { name: 'Harbor Blue in the morning sun' }).click();
    await hears(0);
    await page.goBack();
    await hears(1);
  },
);

walk('in Safari, the next live show has its sound after a swipe', async ({ person }) => {
  const { page, open } = await person('Visitor');
  await page.addInitScript(KEEP_QUIET);
  await page.addInitScript(COUNT_VOICES);
  await open('/');
  await page.getByText('Harbor Blue in the morning sun').waitFor();
  await page.getByRole('button', { name: 'Unmute' }).first().click();
  await page.getByRole('button', { name: 'Mute' }).first().waitFor();
  await drag(page, 500);
  await page.waitForFunction('voices() === 1');
});
