// npm run bench: measures how much work a busy show and an idle page cause. `npm run bench -- long` adds what they keep
// in memory. See docs/speed.md.
import { setTimeout as sleep } from 'node:timers/promises';
import { placeBid } from '@backend/handlers/auctions/auctions';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import { startServer } from '@backend/server/server';
import { type Browser, chromium, devices } from 'playwright-core';
import type { QuerySpec } from '@/wire/documents';
import { toText } from '@/wire/protocol';
import { Timestamp } from '@/wire/values';
import { openViewer, type Viewer } from './viewer';

type Server = Awaited<ReturnType<typeof startServer>>;

const SHOW = 'liveStreams/ember-night';
const AUCTION = `${SHOW}/auctions/ember-night-auction`;
/** In ms. By then, a page has loaded everything it needs. */
const SETTLED = 3000;

const figure = (value: number) => String(Math.round(value * 10) / 10).padStart(7);
const report = (name: string, value: number, atMost?: number) => {
  const isKept = atMost === undefined || value <= atMost;
  if (!isKept) process.exitCode = 1;
  const [mark, bound] =
    atMost === undefined ? [' ', ''] : [isKept ? '✓' : '✗', `   at most${figure(atMost)}`];
  console.log(`${mark} ${name.padEnd(68)}${figure(value)}${bound}`);
};
const median = async (count: number, measure: () => number | Promise<number>) => {
  const values: number[] = [];
  while (values.length < count) values.push(await measure());
  return values.sort((a, b) => a - b)[count >> 1] ?? Number.NaN;
};

let price = 1000;
const bid = ({ market }: Server) => {
  price += 1;
  placeBid(market.documents, AUCTION, price % 2 ? 'wren' : 'tomas', price);
};
const comment = ({ market }: Server, show: string, id?: string) =>
  addShowComment(market, show, { type: 'comment', userId: 'wren', content: 'Look at that one!' }, id);

/** Sends 100 bolts, 50 comments and 5 bids a second. */
const storm = async (server: Server, seconds: number) => {
  const start = Date.now();
  for (let tick = 0; tick < 100 * seconds; tick++) {
    const bolt = { type: 'lightingBolt', ts: Date.now(), uid: 'wren' };
    server.market.channels.publish('lightning-bolts-ember-night', bolt);
    if (tick % 2 === 0) comment(server, SHOW);
    if (tick % 20 === 0) bid(server);
    await sleep(Math.max(0, start + 10 * (tick + 1) - Date.now()));
  }
};

const bidButton = ({ page }: Viewer) => page.getByRole('button', { name: /^Bid \$/ });
const enterShow = async (viewer: Viewer) => {
  await viewer.open('/live_show_ember-night');
  await bidButton(viewer).waitFor();
  // The main tabs beneath the show are rendered later.
  await viewer.page.getByLabel('Discover').waitFor({ state: 'attached' });
  await sleep(SETTLED);
};
const enterFeed = async ({ page, open }: Viewer) => {
  await open('/');
  await page.getByRole('button', { name: 'Unmute' }).first().waitFor();
  await sleep(SETTLED);
};
/** Scrolls by offset and not by mouse wheel: on a busy machine, the feed takes two turns of the wheel for one. */
const turnTo = async ({ page }: Viewer, index: number) => {
  await page.evaluate((to) => {
    let pager: HTMLElement | null = document.querySelector('video');
    while (pager && pager.scrollHeight < 2 * pager.clientHeight) pager = pager.parentElement;
    if (!pager) throw new Error('There is no feed');
    // Not by `scrollTo`, which React Native for the web has replaced on this element.
    pager.scroll({ top: to * pager.clientHeight, behavior: 'smooth' });
  }, index);
  await sleep(900);
};
/** Swipes down the feed and then back to its first page, so that all measurements are of the same page. */
const swipe = async (viewer: Viewer, count: number) => {
  for (let done = 1; done <= count; done++) await turnTo(viewer, Math.min(done, count - done));
};

const commentsInBackend = async (server: Server) => {
  const show = 'liveStreams/denim-hour';
  const query: QuerySpec = {
    collection: `${show}/comments`,
    where: [['visibility', 'in', ['blockedBySeller', 'deletedBySeller']]],
    order: [],
  };
  let [written, messages] = [0, 0];
  const timeAfter = async (comments: number) => {
    for (; written < comments; written++) comment(server, show);
    const sessions = Array.from({ length: 20 }, () => server.market.connect(() => messages++));
    for (const session of sessions)
      session.receive(toText({ request: 1, operation: 'listenToQuery', question: { listener: 1, query } }));
    const time = await median(51, () => {
      server.market.documents.delete(`${show}/comments/measured`);
      messages = 0;
      const start = performance.now();
      comment(server, show, 'measured');
      return performance.now() - start;
    });
    for (const session of sessions) session.close();
    return time;
  };
  await timeAfter(50); // The first round compiles the code.
  const [early, late] = [await timeAfter(50), await timeAfter(5000)];
  report('backend: messages of a comment to 20 listeners for hidden comments', messages, 0);
  report('backend: time for a comment after 5,000 comments / after 50', late / early, 3);
};

/** The time until a button appears on a slow phone that has never opened the app. */
const firstVisit = async (browser: Browser, url: string, button: string | RegExp) => {
  const context = await browser.newContext({ ...devices['Pixel 7'], viewport: { width: 390, height: 844 } });
  await context.addInitScript(() =>
    localStorage.setItem('live.kestrix.app.live.kestrix.played.introVideo', 'true'),
  );
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  const start = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByRole('button', { name: button }).first().waitFor();
  const time = performance.now() - start;
  await context.close();
  return time;
};

const firstBid = async (browser: Browser, { address }: Server) => {
  const toBid = await median(5, () => firstVisit(browser, `${address}/live_show_ember-night`, /^Bid \$/));
  const toFeed = await median(5, () => firstVisit(browser, address, 'Unmute'));
  report('first visit on a slow phone: time until "Bid" in a linked show (ms)', toBid);
  report('the same / time until the start page shows its feed', toBid / toFeed, 1.5);
};

const restingPage = async (viewer: Viewer) => {
  const { page, open, perSecond } = viewer;
  const rest = async () => {
    await page.getByRole('link', { name: 'Kiln opening' }).waitFor();
    await sleep(SETTLED);
    return (await perSecond(() => sleep(4000))).share;
  };
  const countEndless = () =>
    page.evaluate(
      () =>
        document
          .getAnimations()
          .filter(
            ({ playState, effect }) => playState === 'running' && effect?.getTiming().iterations === Infinity,
          ).length,
    );
  await open('/discovery');
  const direct = await rest();
  // Discovery has endless animations of its own, such as the glow of its badges.
  const ownAnimations = await countEndless();

  await enterFeed(viewer);
  await turnTo(viewer, 1);
  await page.getByRole('button', { name: 'Watch Live Show' }).waitFor();
  await page.getByLabel('Discover').click();
  const overFeed = await rest();
  report('endless animations in the feed beneath another page', (await countEndless()) - ownAnimations, 0);
  report('share of idle discovery, opened directly (%)', direct);
  report("share of idle discovery, opened from the feed's second page (%)", overFeed, 2 * direct);
};

const bids = async (viewer: Viewer, server: Server) => {
  const { page } = viewer;
  const { accounts } = server.market;
  const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken('marcus') });
  await enterShow(viewer);

  const shownAfter = await median(9, async () => {
    price += 1;
    const watch = await page.evaluateHandle(
      (text) => ({
        shownAt: new Promise<number>((resolve, reject) => {
          const observer = new MutationObserver(() => {
            if (!document.body.textContent.includes(text)) return;
            observer.disconnect();
            resolve(Date.now());
          });
          observer.observe(document.body, { subtree: true, childList: true, characterData: true });
          setTimeout(reject, 5000, new Error(`${text} was never shown`));
        }),
      }),
      `$${price.toLocaleString('en-US')}.00`,
    );
    const sentAt = Date.now();
    await fetch(`${server.address}/v1/live-streams/ember-night/auctions/ember-night-auction:bid`, {
      method: 'POST',
      headers: { authorization: `Bearer ${idToken}`, 'content-type': 'application/json' },
      body: JSON.stringify({ bidPrice: price }),
    });
    return (await watch.evaluate(({ shownAt }) => shownAt)) - sentAt;
  });
  const socket = await page.evaluateHandle(async () => {
    const connection = new WebSocket(`ws://${location.host}/live`);
    await new Promise((resolve) => connection.addEventListener('open', resolve));
    return connection;
  });
  const roundTrip = await median(9, () =>
    socket.evaluate(
      async (connection, message) => {
        const start = performance.now();
        connection.send(message);
        await new Promise((resolve) => connection.addEventListener('message', resolve, { once: true }));
        return performance.now() - start;
      },
      toText({ request: 1, operation: 'stopListening', question: { listener: 0 } }),
    ),
  );
  report("from a bid's request to its price in another page (ms)", shownAfter, 100);
  report("the socket's bare round trip (ms)", roundTrip);

  const drawn = await median(7, () =>
    viewer.componentsDrawn(async () => {
      bid(server);
      await sleep(600);
    }),
  );
  report('components that render for each bid', drawn, 110);

  await storm(server, 3); // Warm-up: by then, as many bolts end as start.
  const { frames, share, script } = await viewer.perSecond(() => storm(server, 8));
  report('animation frame callbacks a second in the storm', frames, 60);
  report('share of the storm (%)', share);
  report('of which script (%)', script);
};

const auctionClock = async (viewer: Viewer, { market: { documents } }: Server) => {
  const timed = `${SHOW}/auctions/timed`;
  await enterShow(viewer);
  documents.set(timed, {
    ...documents.get(AUCTION),
    timer: { durationSeconds: 60, countdownSeconds: 15, startAt: Timestamp.now() },
    createdAt: Timestamp.now(),
  });
  await sleep(SETTLED);
  const { layouts, share } = await viewer.perSecond(() => sleep(6000));
  documents.delete(timed);
  report('layouts a second while a 60 s auction runs without bids', layouts, 10);
  report('share of the same (%)', share);
};

const shortVisits = async (viewer: Viewer) => {
  const { page, open, holdings } = viewer;
  const visit = async (count: number) => {
    for (let done = 0; done < count; done++) {
      await page.getByRole('link', { name: 'Tides of Ember' }).click();
      await bidButton(viewer).waitFor();
      await page.goBack();
      await bidButton(viewer).waitFor({ state: 'detached' });
    }
    await sleep(SETTLED);
    return (await holdings()).nodes;
  };
  await open('/discovery');
  // The first visit loads the room's code and styles, which stay.
  const before = await visit(1);
  report('nodes after 12 visits to a show that are left at once', await visit(12), 1.02 * before);
};

const restingFeed = async (viewer: Viewer) => {
  await enterFeed(viewer);
  const before = await viewer.holdings();
  await swipe(viewer, 40);
  await sleep(80_000);
  const { listeners } = await viewer.holdings();
  report('listeners after 40 swipes in the feed and 80 s of rest', listeners, before.listeners + 5);
};

/**
 * Runs `work` once for each label in `stretches`. Reports the change in the number of nodes from the first run to the
 * last.
 */
const staysFlat = async ({ holdings }: Viewer, stretches: string[], work: () => Promise<void>) => {
  const readings = new Map<string, Awaited<ReturnType<typeof holdings>>>();
  for (const stretch of stretches) {
    await work();
    await sleep(SETTLED);
    readings.set(stretch, await holdings());
  }
  console.table(Object.fromEntries(readings));
  const nodes = Array.from(readings.values(), (reading) => reading.nodes);
  const change = Math.abs(Number(nodes.at(-1)) / Number(nodes[0]) - 1);
  report('change of the nodes from the first reading to the last (%)', 100 * change, 2);
};

const main = async () => {
  const server = await startServer({ port: 0, web: 'dist' });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  try {
    const { documents, accounts } = server.market;
    // Otherwise a card that asks to follow the host would appear, and its animation would add to the figures.
    documents.set('profiles/ada/followings/cardharbor', { createdAt: Timestamp.now() });
    await commentsInBackend(server);
    await firstBid(browser, server);
    const viewer = await openViewer(browser, server.address, accounts.customToken('ada'));
    await restingPage(viewer);
    await auctionClock(viewer, server);
    await bids(viewer, server);
    if (!process.argv.includes('long')) return;

    await shortVisits(viewer);
    await restingFeed(viewer);
    await enterShow(viewer);
    await staysFlat(viewer, ['storm, 1 min', 'storm, 2 min', 'storm, 3 min'], () => storm(server, 60));
    await enterFeed(viewer);
    await staysFlat(viewer, ['50 swipes', '100 swipes'], () => swipe(viewer, 50));
  } finally {
    await browser.close();
    await server.close();
  }
};
void main();
