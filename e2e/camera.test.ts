import assert from 'node:assert/strict';
import { takePhoto } from './camera';
import { openTab, walk } from './walk';

walk(
  'a seller photographs a product, and the camera is turned off afterwards, even after the browser’s Back',
  async ({ person }) => {
    const { page, open, signIn, dialogs } = await person('Mia');
    await page.addInitScript(`
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    window.tracks = [];
    navigator.mediaDevices.getUserMedia = async (wish) => {
      const stream = await open(wish);
      tracks.push(...stream.getTracks());
      return stream;
    };`);
    const isCameraShut = () =>
      page.waitForFunction('tracks.length && tracks.every((track) => track.readyState === "ended")');
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
    await open('/storefront');
    await signIn('+12025550116');
    await openTab(page, 'Inventory');
    await press('Add a product');

    await press('Add Image');
    await press('Switch camera');
    await takePhoto(page);
    await page.getByLabel('Image 1', { exact: true }).locator('img[src^="blob:"]').waitFor();
    await isCameraShut();

    await press('Add Image');
    await page.getByRole('button', { name: 'Take photo', disabled: false }).waitFor();
    await page.goBack();
    await isCameraShut();
    await page.getByLabel('Image 1', { exact: true }).waitFor();
    assert.deepEqual(dialogs, []);
  },
);
