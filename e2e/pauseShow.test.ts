import assert from 'node:assert/strict';
import { readField } from '@/wire/documents';
import { until } from './until';
import { type Person, turnTab, type World, walk } from './walk';

const MIA = '+12025550116';

const button = ({ page }: Person, name: string) => page.getByRole('button', { name, exact: true }).last();
const press = async (person: Person, ...names: string[]) => {
  for (const name of names) await button(person, name).click();
};
const reads = ({ page }: Person, text: string) => page.getByText(text).waitFor();
const waitForPicture = ({ page }: Person) =>
  page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some(
      ({ srcObject, videoWidth, paused }) => srcObject && videoWidth > 0 && !paused,
    ),
  );
const waitForNoPicture = ({ page }: Person) =>
  page.waitForFunction(() => ![...document.querySelectorAll('video')].some(({ srcObject }) => srcObject));

walk('a host moves a show to another device and pauses it there', async ({ person }) => {
  const [first, second, viewer] = await Promise.all([
    person('Mia'),
    person('Mia again'),
    person('A visitor'),
  ]);
  // Firefox before 132 has no `getCapabilities`.
  await first.page.addInitScript('delete MediaStreamTrack.prototype.getCapabilities');
  await Promise.all([first.open('/me'), second.open('/me')]);
  await first.signIn(MIA);
  await second.signIn(MIA);
  await press(first, 'Start a Live Show');
  await first.page.getByPlaceholder('Show title').fill('Bears before bedtime');
  await press(first, 'Next', 'Continue', 'Go Live');
  await first.page.getByPlaceholder('Say something...').waitFor();
  const room = new URL(first.page.url()).pathname;
  await Promise.all([second.open(room), viewer.open(room)]);
  await waitForPicture(viewer);

  await press(first, 'Show actions', 'Settings');
  await reads(first, 'Currently streaming from this device');
  await reads(first, 'Zoom 1x');
  await press(second, 'Show actions', 'Settings', 'Switch to this device');
  await reads(second, 'Zoom 1x');
  await reads(first, 'Switch to this device');
  assert.deepEqual(first.dialogs, []);
  await first.vanish();
  await waitForPicture(viewer);

  const pauses: unknown[] = [];
  second.page.on('request', (request) => {
    if (request.url().endsWith(':pause')) pauses.push(request.postDataJSON());
  });
  const pause = async (note: string) => {
    await second.open(room);
    await viewer.page.getByText(/Back in five|Host has paused/).waitFor({ state: 'detached' });
    await press(second, 'Show actions', 'Pause Show');
    await second.page.getByPlaceholder('Pause note (optional)').fill(note);
    await press(second, 'Pause');
    await second.page.getByPlaceholder('Say something...').waitFor({ state: 'detached' });
  };
  await pause('Back in five');
  await reads(viewer, 'Back in five');
  await pause('');
  await reads(viewer, 'Host has paused');
  assert.deepEqual(pauses, [
    { streamPausedText: 'Back in five', manually: true },
    { streamPausedText: 'Host has paused', manually: true },
  ]);
});

const SHOW = 'kiln-opening';

/** Opens a running show in two windows: Ines's, which sends her camera's picture, and a viewer's. */
const openShow = async ({ person, market }: World) => {
  const [host, viewer] = await Promise.all([person('Ines', 'wide'), person('A visitor')]);
  await Promise.all([host, viewer].map(({ open }) => open(`/live_show_${SHOW}`)));
  await host.signIn('+12025550111');
  const device = await host.page.evaluate(() => localStorage.getItem('com.kestrix.installation.key'));
  market.documents.update(`liveStreams/${SHOW}`, { 'primary.device': device });
  await Promise.all([host, viewer].map(waitForPicture));
  return { host, viewer };
};

walk('pausing a show in one tab stops the camera in the other, until the host resumes', async (world) => {
  const { host, viewer } = await openShow(world);
  const otherTab = { ...host, page: await host.page.context().newPage() };
  await otherTab.page.goto(host.page.url());
  await press(otherTab, 'Show actions', 'Pause Show', 'Pause');
  await reads(viewer, 'Host has paused');
  await waitForNoPicture(viewer);
  await otherTab.page.close();
  await host.page.reload();
  await button(host, 'Resume').waitFor();
  await waitForNoPicture(viewer);
  await press(host, 'Resume');
  await waitForPicture(viewer);

  await press(host, 'Show actions', 'Pause Show', 'Pause');
  await host.page.waitForURL(({ pathname }) => pathname === '/');
  await waitForNoPicture(viewer);
  await host.page.goForward();
  await button(host, 'Resume').waitFor();
  await waitForNoPicture(viewer);
  await press(host, 'Resume');
  await waitForPicture(viewer);
});

walk('a host who logs out in one tab goes off air in the other', async (world) => {
  const { host, viewer } = await openShow(world);
  const otherTab = { ...host, page: await host.page.context().newPage() };
  await otherTab.page.goto(new URL('/settings', host.page.url()).href);
  await press(otherTab, 'Logout');
  await reads(viewer, 'Host has paused');
  await waitForNoPicture(viewer);
  await host.page.waitForFunction(() => !cloud.auth.currentUser);
  await waitForNoPicture(host);
});

walk('a host who comes across their paused show is on air only after pressing "Resume"', async (world) => {
  const { host, viewer } = await openShow(world);
  const pick = (show: string) => host.page.getByRole('button', { name: show }).first().click();
  const isAskedFirst = async () => {
    await button(host, 'Resume').waitFor();
    await waitForNoPicture(viewer);
  };
  await press(host, 'Show actions', 'Pause Show', 'Pause');
  await host.page.getByRole('tab', { name: 'Discover' }).click();
  await pick('Loomhouse: Denim hour');
  await press(host, 'Full screen');
  await host.page.waitForURL('**/live_show_denim-hour');
  await host.page.getByText('Loomhouse').last().waitFor();
  await host.page.keyboard.press('ArrowDown');
  await isAskedFirst();
  await host.page.goBack();
  await pick('Moss & Clay: Kiln opening');
  await isAskedFirst();
  await press(host, 'Resume');
  await waitForPicture(viewer);
  await host.page.goBack();
  await isAskedFirst();
});

walk('a host who was away for hours is on air again only after pressing "Resume"', async (world) => {
  const { host, viewer } = await openShow(world);
  const { page } = host;
  await page.addInitScript(() => {
    const now = Date.now;
    Date.now = () => now() + Number(sessionStorage.hours ?? 0) * 3600_000;
  });
  await page.reload();
  const beAwayFor = async (hours: number) => {
    await waitForPicture(viewer);
    await turnTab(page, 'hidden');
    await reads(viewer, 'Host has paused');
    await page.evaluate((more) => {
      sessionStorage.hours = Number(sessionStorage.hours ?? 0) + more;
    }, hours);
  };
  const goesOnByPress = async () => {
    await button(host, 'Resume').waitFor();
    await waitForNoPicture(viewer);
    await press(host, 'Resume');
  };
  await beAwayFor(0.5);
  await turnTab(page, 'visible');
  await beAwayFor(2);
  await turnTab(page, 'visible');
  await goesOnByPress();
  await beAwayFor(2);
  // The browser has discarded the tab meanwhile, and loads it again.
  await page.reload();
  await goesOnByPress();
  await waitForPicture(viewer);
});

walk(
  'a tab without a camera does not interrupt the show, which pauses when the broadcasting tab is closed',
  async (world) => {
    world.allowConsoleErrors(/NotReadableError/);
    const { host, viewer } = await openShow(world);
    const { documents } = world.market;
    const isOnAir = () => readField(documents.get(`liveStreams/${SHOW}`), 'primary.status.available');
    let pauses = 0;
    const counting = documents.commits$.subscribe(() => {
      if (!isOnAir()) pauses++;
    });

    const show = host.page.url();
    const tab = await host.page.context().newPage();
    const told: string[] = [];
    tab.on('dialog', (dialog) => {
      told.push(dialog.message());
      void dialog.dismiss();
    });
    await tab.addInitScript(() => {
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotReadableError'));
    });
    const isTold = (words: string) =>
      until(`the dialog "${words}"`, async () => told.splice(0).find((message) => message.includes(words)));
    await tab.goto(show);
    await isTold('did not open');
    await tab.goto(new URL('/shop', show).href);
    await isTold('You are currently streaming');
    await waitForPicture(viewer);
    counting.unsubscribe();
    assert.equal(pauses, 0);

    await host.page.close();
    await reads(viewer, 'Host has paused');
    await tab.goto(show);
    await isTold('press "Resume" to try again');
    await button({ ...host, page: tab }, 'Resume').waitFor();
    assert.equal(isOnAir(), false);
  },
);
