import { mkdir } from 'node:fs/promises';
import { after, before, test } from 'node:test';
import type { Hub } from '@backend/hub/hub';
import { PUPIL } from '@backend/seed/lessons';
import { startServer } from '@backend/server/server';
import {
  type Browser,
  type BrowserContext,
  chromium,
  devices,
  type Locator,
  type Page,
  type Request,
} from 'playwright-core';
import type { Cloud } from '@/services/cloud';

declare global {
  /** The app's `Cloud`. Only builds for these tests make it global. */
  var cloud: Cloud;
}

const windows = {
  phone: { ...devices['Pixel 7'], viewport: { width: 390, height: 844 }, deviceScaleFactor: 1 },
  wide: { viewport: { width: 1440, height: 900 } },
  /** A narrow window on a laptop with a touch screen. */
  touchLaptop: { viewport: { width: 390, height: 844 }, hasTouch: true },
  /** A phone whose browser has been asked for the desktop site. */
  desktopSite: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 1,
    userAgent: devices['Desktop Chrome'].userAgent,
  },
};

export interface Person {
  page: Page;
  /** The texts of the browser's own dialogs, in order; each was answered with OK. */
  dialogs: string[];
  open(path: string): Promise<void>;
  /** Signs in without the app's pages, for tests of something else. Resolves to the user's id. */
  signIn(phoneNumber: string): Promise<string>;
  /** Closes the window as a crash would, so that the app can't sign off from the server. */
  vanish(): Promise<void>;
}
export interface World {
  address: string;
  /** The local backend's state. Tests read it, and change it to simulate events outside the app. */
  market: Hub;
  /** Allows errors and warnings in the consoles that match, for tests in which something fails on purpose. */
  allowConsoleErrors(pattern: RegExp): void;
  /** Opens a window with its own storage and camera. Phones use touch. The intro video plays only with `isNew`. */
  person(name: string, window?: keyof typeof windows, options?: { isNew?: boolean }): Promise<Person>;
}

let browser: Browser;
let server: Awaited<ReturnType<typeof startServer>>;

/** Mia's lessons would open by themselves and cover the page, so they count as viewed unless a test is about them. */
export const setLessonsViewed = (viewed: boolean) => {
  const lessons = `stores/${PUPIL}/onboardingPushes`;
  const { documents } = server.market;
  for (const { id } of documents.list(lessons)) documents.update(`${lessons}/${id}`, { viewed });
};

let hasPushes = false;
/** Push notifications cover the page for seconds, so they are delivered only in test files that call this. */
export const sendPushes = () => {
  hasPushes = true;
};

before(async () => {
  server = await startServer({ port: 0, web: 'dist', smsCodes: true });
  setLessonsViewed(true);
  const { pushes } = server.market;
  const { deliver } = pushes;
  pushes.deliver = (uid, message) => hasPushes && deliver(uid, message);
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--disable-quic',
    ],
  });
});
after(async () => {
  await browser?.close();
  await server?.close();
});

const enter = async (context: BrowserContext, consoleErrors: string[]): Promise<Person> => {
  const page = await context.newPage();
  const dialogs: string[] = [];
  page.on('dialog', (dialog) => {
    dialogs.push(dialog.message());
    void dialog.accept();
  });
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) consoleErrors.push(message.text());
  });
  page.on('pageerror', (error) => consoleErrors.push(error.stack ?? error.message));
  return {
    page,
    dialogs,
    open: async (path) => {
      // A dialog that opens while the page is being left can't be answered, and would block the window for good.
      await page.evaluate('void (window.confirm = window.alert = () => false)');
      await page.goto(server.address + path);
    },
    signIn: async (phoneNumber) => {
      await page.waitForFunction(() => 'cloud' in globalThis);
      // Chromium sometimes loses an async script's result while the app signs in, so the page stores the user's id.
      await page.evaluate((number) => {
        const notes = document.body.dataset;
        delete notes.uid;
        void (async () => {
          const sent = await cloud.auth.signInWithPhoneNumber(number);
          const { code } = await (await fetch(`/sms-codes/${number}`)).json();
          notes.uid = (await sent.confirm(code)).user.uid;
        })();
      }, phoneNumber);
      return (await page.waitForFunction(() => document.body.dataset.uid)).jsonValue() as Promise<string>;
    },
    vanish: () => context.close(),
  };
};

/** Makes locators tap instead of click. Playwright clicks by mouse even on a phone, which hides faults of touch. */
const pressByTouch = (page: Page) => {
  const frame = page.mainFrame();
  frame.click = frame.tap;
};

/** Drags a narrow page up by `up` pixels, or down if negative. The finger rests at the end, so nothing scrolls on. */
export const drag = async (page: Page, up: number, from = 600) => {
  const finger = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  // With explicit timestamps the finger has the same speed on a slow machine.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', seconds: number, moved = 0) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: 195, y: from - moved }],
      timestamp: start + seconds,
    });
  await touch('touchStart', 0);
  await touch('touchMove', 0.1, up / 2);
  await touch('touchMove', 0.2, up);
  await touch('touchEnd', 0.5);
  await finger.detach();
};

/** Remembers where a control is. The returned function presses that place, whatever is there by then. */
export const pressLaterAt = async (button: Locator) => {
  const page = button.page();
  await button.click({ trial: true });
  const box = await button.boundingBox();
  if (!box) throw new Error('The button to press is not visible');
  const place = [box.x + box.width / 2, box.y + box.height / 2] as const;
  const hasTouch = await page.evaluate(() => navigator.maxTouchPoints > 0);
  return () => (hasTouch ? page.touchscreen.tap(...place) : page.mouse.click(...place));
};

/** Presses a button, and the same place again once `next` has appeared, as people do when nothing seems to happen. */
export const pressTwice = async (button: Locator, next: Locator) => {
  const pressAgain = await pressLaterAt(button);
  await button.click();
  await Promise.all([next.waitFor(), button.page().waitForTimeout(400)]);
  await pressAgain();
};

/** Makes requests to this URL fail. The returned function stops that, and sends the failed requests to the server. */
export const failRequests = async (page: Page, address: string) => {
  const underWay: Request[] = [];
  await page.route(address, async (route, request) => {
    underWay.push(request);
    await route.abort();
  });
  return async () => {
    await page.unroute(address);
    for (const request of underWay) await page.request.fetch(request);
  };
};

export const waitForFocus = (control: Locator) => control.and(control.page().locator(':focus')).waitFor();

/** Presses a tab and waits until its page has slid in: a click before that would scroll the pager, as a swipe does. */
export const openTab = async (page: Page, name: string) => {
  await page.getByRole('tab', { name }).click();
  await page.getByRole('tab', { name, selected: true }).waitFor();
  await page.waitForFunction(() =>
    [...document.querySelectorAll('[role=tabpanel]:not([aria-hidden=true], [aria-hidden=true] *)')].every(
      (panel) => {
        let pager = panel;
        while (pager.parentElement && getComputedStyle(pager).overflowX !== 'auto')
          pager = pager.parentElement;
        return Math.abs(panel.getBoundingClientRect().left - pager.getBoundingClientRect().left) < 2;
      },
    ),
  );
};

/** Acts as if the user had switched to this tab or away from it. Under Playwright every tab counts as visible. */
export const turnTab = (page: Page, state: 'visible' | 'hidden') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** In ms. The test runner's own limit is longer: once it ends a test, no screenshot can be made. */
const TIME_LIMIT = 120_000;

/**
 * Defines a test with several people, each in a window of their own. It also fails on unexpected errors and warnings
 * in a console. Each failure leaves a screenshot of every open window in `e2e/failures`.
 */
export const walk = (story: string, run: (world: World) => Promise<void>) =>
  test(story, { timeout: TIME_LIMIT + 30_000 }, async () => {
    const consoleErrors: string[] = [];
    const allowed: RegExp[] = [];
    const people = new Map<string, { person: Person; context: BrowserContext }>();
    const world: World = {
      address: server.address,
      market: server.market,
      allowConsoleErrors: (pattern) => allowed.push(pattern),
      person: async (name, window = 'phone', { isNew = false } = {}) => {
        const context = await browser.newContext({
          ...windows[window],
          permissions: ['camera', 'microphone'],
        });
        context.setDefaultTimeout(20_000);
        if (!isNew)
          await context.addInitScript(() =>
            localStorage.setItem('live.kestrix.app.live.kestrix.played.introVideo', 'true'),
          );
        const person = await enter(context, consoleErrors);
        if (window === 'phone') pressByTouch(person.page);
        people.set(name, { person, context });
        return person;
      },
    };
    let timer: NodeJS.Timeout | undefined;
    const timeUp = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        const places = [...people].map(([name, { person }]) => `${name} at ${person.page.url()}`);
        reject(new Error(`Not finished after ${TIME_LIMIT / 1000} s: ${places.join(', ')}`));
      }, TIME_LIMIT);
    });
    try {
      await Promise.race([run(world), timeUp]);
      const unexpected = consoleErrors.filter((text) => !allowed.some((pattern) => pattern.test(text)));
      if (unexpected.length)
        throw new Error(`Unexpected errors or warnings in the console:\n${unexpected.join('\n')}`);
    } catch (failure) {
      await mkdir('e2e/failures', { recursive: true });
      for (const [name, { person }] of people) {
        const path = `e2e/failures/${story} - ${name}.png`.replaceAll(/[^\w ./-]/g, '');
        if (person.page.isClosed()) continue;
        // If a window hangs, its failed screenshot must not hide the original error.
        await person.page
          .screenshot({ path, timeout: 5000 })
          .catch(() => console.log(`No screenshot of ${name}'s window`));
      }
      throw failure;
    } finally {
      clearTimeout(timer);
      await Promise.all([...people.values()].map(({ context }) => context.close()));
    }
  });
