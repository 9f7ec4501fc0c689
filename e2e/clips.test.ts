import assert from 'node:assert/strict';
import { recordVideo } from './camera';
import { isPlaying } from './isPlaying';
import { walk } from './walk';

walk(
  'a seller records a clip with products, a buyer watches it, and the seller renames it',
  async ({ person }) => {
    const [seller, buyer] = await Promise.all([person('Ines'), person('Wren')]);
    const { page } = seller;
    const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
    const choose = (name: string) => page.getByRole('checkbox', { name }).last().click();
    await seller.open('/me');
    await seller.signIn('+12025550111');

    await page.getByRole('tab', { name: 'Clips' }).click();
    await page.getByText('Add New Clip').click();
    await press('Select from computer');
    await recordVideo(page, { confirm: true });
    await isPlaying(page, 'blob:');
    await press('Next');
    await page.getByPlaceholder('Clip Title').fill('Fresh from the wheel');
    await choose('Moon Vase');
    await press('Select More');
    await choose('Orchard Bowl');
    await press('Done (2)');
    await page.getByText('Select product for clip').waitFor({ state: 'detached' });
    await press('Next');
    await page.getByText('Play', { exact: true }).last().waitFor();
    await press('Done');
    await page.getByText('Fresh from the wheel').first().waitFor();

    await page.getByText('Fresh from the wheel').first().click();
    await isPlaying(page, '/files/clips/');
    await press('More');
    await press('Edit');
    await page.getByText('2/5').waitFor();
    await page.getByPlaceholder('Clip Title').fill('Still wet');
    await press('Next');
    await press('Done');
    await page.getByText('Waiting for rain').waitFor();

    await buyer.open('/');
    await buyer.page.getByText('Still wet').first().waitFor();
    await isPlaying(buyer.page, '/files/clips/');
    await buyer.page.getByRole('button', { name: 'Orchard Bowl' }).first().click();
    await buyer.page.getByText('Wide enough for a week of fruit.').waitFor();
    assert.deepEqual(seller.dialogs, []);
  },
);
