import type { Page } from 'playwright-core';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Waits until the camera page is gone, and no longer covers the page beneath. */
const leftCamera = (page: Page) => page.getByLabel('Choose from library').waitFor({ state: 'detached' });

/** `confirm`: the camera page shows a preview of the result, which has to be confirmed. */
interface Options {
  confirm?: boolean;
}

const finish = async (page: Page, { confirm = false }: Options) => {
  if (confirm) await button(page, 'Confirm').last().click();
  await leftCamera(page);
};

/** On the open camera page: hands `file` to the library button. */
export const chooseFromLibrary = async (page: Page, file: string, options: Options = {}) => {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, 'Choose from library').click(),
  ]);
  await chooser.setFiles(file);
  await finish(page, options);
};

/** On the open camera page: takes a photo with the browser's fake camera. */
export const takePhoto = async (page: Page, options: Options = {}) => {
  await button(page, 'Take photo').click();
  await finish(page, options);
};

/** On the open camera page: records a second or two with the browser's fake camera. */
export const recordVideo = async (page: Page, options: Options = {}) => {
  await button(page, 'Start recording').click();
  await page.getByText(/^00:(?!00)\d\d$/).waitFor();
  await button(page, 'Stop recording').click();
  await finish(page, options);
};
