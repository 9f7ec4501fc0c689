import assert from 'node:assert/strict';
import { recordVideo } from './camera';
import { isPlaying } from './isPlaying';
import { openTab, walk } from './walk';

walk(
  'a seller records a clip with products, a buyer watches it, and the seller renames it',
  async ({ person }) => {
    const [seller, buyer] = await Promise.all([person('Mia'), person('Wren')]);
    const { page } = seller;
    const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
    const choose = (name: string) => page.getByRole('checkbox', { name }).last().click();
    await seller.open('/storefront');
    await seller.signIn('+12025550116');

    await openTab(page, 'Clips');
    await page.getByText('Add New Clip').click();
    await press('Select from computer');
    await recordVideo(page, { confirm: true });
    await isPlaying(page, 'blob:');
    await press('Next');
    await page.getByPlaceholder('Clip Title').fill('Friends at the window');
    await choose('Barnaby');
    await press('Select More');
    await choose('Clover');
    await press('Done (2)');
    await page.getByText('Select product for clip').waitFor({ state: 'detached' });
    await press('Next');
    await page.getByText('Play', { exact: true }).last().waitFor();
    await press('Done');

    await page.getByRole('button', { name: 'Friends at the window' }).click();
    await isPlaying(page, '/files/clips/');
    await press('More');
    await press('Edit');
    await page.getByText('2/5').waitFor();
    await page.getByPlaceholder('Clip Title').fill('Waiting for rain');
    await press('Next');
    await press('Done');
    await page.getByText('Waiting for rain').waitFor();

    await buyer.open('/');
    await buyer.page.getByText('Waiting for rain').first().waitFor();
    await isPlaying(buyer.page, '/files/clips/');
    await buyer.page.getByRole('button', { name: 'Clover' }).first().click();
    await buyer.page.getByRole('button', { name: 'Buy Now' }).waitFor();
    assert.deepEqual(seller.dialogs, []);
  },
);
