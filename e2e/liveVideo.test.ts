import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import { until } from './until';
import { walk } from './walk';

const SHOW = 'kiln-opening';

/** Waits for a video with the green picture of Chromium's fake camera, and resolves to the pixels of one frame. */
const cameraPicture = (page: Page) =>
  page
    .waitForFunction(() => {
      const context = Object.assign(document.createElement('canvas'), { width: 9, height: 16 }).getContext(
        '2d',
        { willReadFrequently: true },
      );
      // Look at every video: the feed beneath the show has some too.
      for (const video of document.querySelectorAll('video')) {
        if (!video.videoWidth || !context) continue;
        context.drawImage(video, 0, 0, 9, 16);
        const pixels = [...context.getImageData(0, 0, 9, 16).data];
        const [red = 0, green = 0] = pixels;
        if (green > 2 * red + 10) return pixels;
      }
      return undefined;
    })
    .then((picture) => picture.jsonValue());

/** Resumes the seller's running show on this device. */
const continueShowHere = (page: Page) =>
  page.evaluate(async (show) => {
    const device = localStorage.getItem('com.kestrix.installation.key');
    const token = await cloud.auth.currentUser?.getIdToken();
    await fetch(`/v1/live-streams/${show}:resume`, {
      method: 'PUT',
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: JSON.stringify({ device }),
    });
  }, SHOW);

walk('a viewer sees the host’s live video, and is told when the host disconnects', async ({ person }) => {
  const [host, viewer] = await Promise.all([person('Ines', 'wide'), person('Marcus')]);
  await Promise.all([host.open(`/live_show_${SHOW}`), viewer.open(`/live_show_${SHOW}`)]);
  await Promise.all([host.signIn('+12025550111'), viewer.signIn('+12025550102')]);
  await continueShowHere(host.page);
  const [, before] = await Promise.all([cameraPicture(host.page), cameraPicture(viewer.page)]);
  await viewer.page.waitForTimeout(500);
  assert.notDeepEqual(await cameraPicture(viewer.page), before);

  await viewer.page.touchscreen.tap(195, 300);
  await viewer.page.getByRole('button', { name: 'Mute', exact: true }).waitFor();

  const watching = () =>
    host.page.evaluate(async (show) => {
      const viewers = cloud.firestore().collection(`liveStreams/${show}/viewers`);
      return (await viewers.where('isWatching', '==', true).get()).docs.map(({ id }) => id);
    }, SHOW);
  assert.deepEqual((await watching()).sort(), ['marcus', 'mossandclay']);
  await viewer.vanish();
  await host.page.waitForTimeout(500);
  assert.deepEqual(await watching(), ['mossandclay']);

  const late = await person('Wren');
  await late.open(`/live_show_${SHOW}`);
  await cameraPicture(late.page);
  await host.vanish();
  await late.page.getByText('Host has paused').waitFor();
});

walk(
  'the camera of a host opens again after the browser has closed it, and the show pauses if that fails',
  async ({ person, allowConsoleErrors }) => {
    allowConsoleErrors(/In use/);
    const [host, viewer] = await Promise.all([person('Ines', 'wide'), person('Marcus')]);
    await Promise.all([host.open(`/live_show_${SHOW}`), viewer.open(`/live_show_${SHOW}`)]);
    await host.signIn('+12025550111');
    await continueShowHere(host.page);
    await Promise.all([cameraPicture(host.page), cameraPicture(viewer.page)]);
    /** Ends the camera as Safari does when the host leaves the page, and as all browsers do when it is unplugged. */
    const loseCamera = () =>
      host.page.evaluate(() => {
        for (const { srcObject } of document.querySelectorAll('video'))
          for (const track of srcObject instanceof MediaStream ? srcObject.getTracks() : []) {
            track.stop();
            track.dispatchEvent(new Event('ended'));
          }
      });

    await loseCamera();
    await viewer.page.waitForTimeout(1000);
    await until('the viewer’s picture to move again', async () => {
      const before = await cameraPicture(viewer.page);
      await viewer.page.waitForTimeout(500);
      return !isDeepStrictEqual(await cameraPicture(viewer.page), before) || undefined;
    });

    await host.page.evaluate(() => {
      navigator.mediaDevices.getUserMedia = () =>
        Promise.reject(new DOMException('In use', 'NotReadableError'));
    });
    await loseCamera();
    await viewer.page.getByText('Host has paused').waitFor();
    await host.page.getByRole('button', { name: 'Resume' }).waitFor();
    assert.match(host.dialogs.join(), /did not open/);
  },
);
