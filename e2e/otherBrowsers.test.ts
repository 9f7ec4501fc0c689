import assert from 'node:assert/strict';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, readFile, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import { startServer } from '@backend/server/server';
import { format } from 'date-fns/format';
import { controlBrowser } from './desk';
import { browsers, endBrowsers } from './webDriver';

const SHOW = '/live_show_kiln-opening';
const FILM_PLAYED = 'live.kestrix.app.live.kestrix.played.introVideo';

/** Sets `page` to the number of the visible page in the feed, which has a fraction while the feed scrolls. */
const FEED_PAGE = `
  let list = document.querySelector('video');
  while (list && list.scrollHeight < 2 * list.clientHeight) list = list.parentElement;
  const page = list && list.scrollTop / list.clientHeight;`;

/**
 * Signs in as a seller who has no running show. A running one would open a dialog, and Firefox stops a tab's timers for
 * good if the tab navigates while a dialog opens.
 */
const SIGN_IN_SELLER = `
  return (async () => {
    await cloud.auth.signOut();
    const sent = await cloud.auth.signInWithPhoneNumber('+12025550116');
    const { code } = await (await fetch('/sms-codes/+12025550116')).json();
    await sent.confirm(code);
  })();`;

/** WebDriver can't operate the browser's file dialog. Instead of opening it, file inputs get this file from now on. */
const CHOOSE_FILE = `
  const [address, type] = arguments;
  HTMLInputElement.prototype.dispatchEvent = function (event) {
    if (this.type !== 'file' || event.type !== 'click') return EventTarget.prototype.dispatchEvent.call(this, event);
    fetch(address).then((answer) => answer.blob()).then((film) => {
      const choice = new DataTransfer();
      choice.items.add(new File([film], address.split('/').pop(), { type }));
      this.files = choice.files;
      this.dispatchEvent(new Event('change'));
    });
  };`;

type Browser = (typeof browsers)[keyof typeof browsers];
type Chapter = (
  desk: ReturnType<typeof controlBrowser>,
  address: string,
  browser: Browser,
) => Promise<unknown>;

const signIn: Chapter = async ({ open, see, press, type, pressWithControl, shows }, address) => {
  await open(address);
  await shows('the end of the intro video', `return localStorage.getItem('${FILM_PLAYED}')`);
  await press('Login');
  await press('Phone number');
  await pressWithControl('a');
  await type('2025550101');
  await press('Log in with phone number');
  await press('login_sms_input');
  const { code } = await (await fetch(`${address}/sms-codes/+12025550101`)).json();
  await type(code);
  await see('Profile');
};

const buy: Chapter = async ({ open, press, shows }, address) => {
  await open(`${address}/products/cuddlepost/barnaby-bear`);
  await press('Buy Now');
  await press('Confirm');
  await shows('the receipt', 'return /Your Order#/.test(document.body.innerText)');
};

const watchAndCopyLink: Chapter = async ({ open, press, pressWithControl, shows }, address) => {
  await open(address + SHOW);
  await shows(
    'the host’s video to play',
    `return [...document.querySelectorAll('video')].some((film) => film.srcObject && film.currentTime > 0.2)`,
  );
  await press('Share');
  await press('Copy Link');
  await press('Say something...');
  await pressWithControl('v');
  const link = await shows<string>(
    'the copied link in the comment field',
    'return document.activeElement.value',
  );
  assert.ok(link.startsWith(address + SHOW), link);
};

/**
 * WebKit restores a page as it was when the user left it, but may have dropped the message that React waits for. Most of
 * these messages are sent while the app starts. Without `goOnAfterBack`, about one restored page in three stays empty.
 */
const leaveAndReturn: Chapter = async ({ open, goBack, shows }, address) => {
  for (let wait = 0; wait < 100; wait += 10) {
    await open(`${address}/shop`);
    await pause(wait);
    await open('about:blank');
    await goBack();
    await shows('the products after Back', 'return /Breakfast Mug/.test(document.body.innerText)');
  }
};

/**
 * WebKit also stops loading a page's pictures when the user leaves it; here, half of one is loaded by then. Firefox
 * loads the page again instead of restoring it, so the added picture is missing there.
 */
const returnToPicture: Chapter = async ({ open, goBack, run, shows }, address) => {
  const file = await readFile('backend/seed/media/products/barnaby-bear.webp');
  let requests = 0;
  const pictures = createServer((_, response) => {
    if (requests++) response.end(file);
    else response.write(file.subarray(0, file.length / 2));
  }).listen(0, '127.0.0.1');
  await once(pictures, 'listening');
  try {
    await open(`${address}/shop`);
    const { port } = pictures.address() as AddressInfo;
    await run(
      `window.picture = document.body.appendChild(new Image());
      picture.onload = () => (picture.title = 'loaded');
      picture.src = arguments[0];`,
      `http://127.0.0.1:${port}`,
    );
    await shows('half of the picture', 'return picture.naturalWidth');
    await open('about:blank');
    await goBack();
    await shows('the whole picture after Back', 'return !window.picture || picture.title');
  } finally {
    pictures.close();
    pictures.closeAllConnections();
  }
};

const turnPages: Chapter = async ({ open, press, shows }, address) => {
  // Not the site's root, which redirects to the shop after a moment.
  await open(`${address}/discovery`);
  await press('Feed');
  for (let page = 1; page <= 12; page++) {
    await press('Next video');
    await shows(`video ${page} of the feed`, `${FEED_PAGE} return Math.abs(page - ${page}) < 0.01`);
  }
};

const announceShow: Chapter = async ({ open, see, press, type, run, shows }, address, { keys }) => {
  await run(SIGN_IN_SELLER);
  await open(`${address}/schedule`);
  await press('Show Title');
  await type('Friday');
  for (const [cell, file, kind] of [
    ['Video Preview', 'films/welcome.mp4', 'video/mp4'],
    ['Image Cover', 'products/barnaby-bear.webp', 'image/webp'],
  ] as const) {
    await press(cell);
    await run(CHOOSE_FILE, `/media/${file}`, kind);
    await press('Choose from library');
    await press('Confirm');
  }
  const tomorrow = Date.now() + 86_400_000;
  await press('Date/Time');
  await press('Date');
  await type(format(new Date(2020, 0, 5), keys.date));
  await press('Time');
  await see('This time has passed');
  await press('Date');
  await type(format(tomorrow, keys.date));
  await press('Time');
  await type(format(tomorrow, keys.time));
  await see(format(tomorrow, 'MMM dd yyyy hh:mm bb'));
  await press('Next');
  await press('Confirm');
  await shows('the page of the scheduled show', `return location.pathname.startsWith('/upcoming_show_')`);
};

/** These browsers allow a new window only during the press, before the app has requested the URL to open in it. */
const openWindows: Chapter = async ({ open, press, run, shows }, address) => {
  const opens = async (button: string, path: string) => {
    await run('const { open } = window; window.open = (...place) => (window.opened = open(...place));');
    await press(button);
    await shows(path, `return window.opened?.location.pathname === '${path}'`);
    await run('window.opened.close()');
  };
  await open(`${address}/discovery`);
  await opens('Open Your Seller Dashboard', '/otclogin');
  await run('return cloud.auth.signOut()');
  await open(`${address}/login`);
  await press('Get Started');
  await opens('Sign in with Apple', '/sign-in/apple.com');
};

for (const [name, browser] of Object.entries(browsers)) {
  const missing = browser.programs.filter((program) => !existsSync(program));
  const story = `in ${name}, a user can sign in, buy, watch, copy a link, browse the feed, schedule a show and open windows`;
  test(story, { timeout: 600_000, skip: missing.length > 0 && `no ${missing.join(', ')}` }, async (t) => {
    const folder = await mkdtemp(join(tmpdir(), 'browser-'));
    const server = await startServer({ port: 0, web: 'dist', smsCodes: true });
    t.after(async () => {
      await endBrowsers();
      await server.close();
      await rm(folder, { recursive: true, force: true });
    });
    const desk = controlBrowser(await browser.start(folder));
    try {
      for (const chapter of [
        signIn,
        buy,
        watchAndCopyLink,
        leaveAndReturn,
        returnToPicture,
        turnPages,
        announceShow,
        openWindows,
      ])
        await chapter(desk, server.address, browser);
    } catch (failure) {
      await mkdir('e2e/failures', { recursive: true });
      // If the browser has crashed, the failed screenshot must not hide the original error.
      await desk
        .takePicture(`e2e/failures/${story}.png`)
        .catch(() => console.log(`No screenshot of ${name}`));
      throw failure;
    }
  });
}
