import assert from 'node:assert/strict';
import { chooseFromLibrary } from './camera';
import { walk } from './walk';

walk(
  'a host creates a product during a show, a viewer buys it, and a price change keeps the other data',
  async ({ person }) => {
    const [host, wren] = await Promise.all([person('Ines', 'wide'), person('Wren')]);
    for (const [{ open, signIn }, phoneNumber] of [
      [host, '+12025550111'],
      [wren, '+12025550103'],
    ] as const) {
      await open('/discovery');
      await signIn(phoneNumber);
      await open('/live_show_kiln-opening');
    }
    const { page } = host;
    const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
    const type = (placeholder: string, text: string) =>
      page.getByPlaceholder(placeholder, { exact: true }).last().fill(text);

    await press('Create New');
    for (const picture of ['moon-vase', 'tall-vase']) {
      await press('Add Image');
      await chooseFromLibrary(page, `backend/seed/media/products/${picture}.webp`);
    }
    await page.getByLabel('Image 2', { exact: true }).waitFor();
    await type('Product Name', 'River Vase');
    const description = page.getByPlaceholder('Description', { exact: true }).last();
    await description.fill('Thrown by the river.\n'.repeat(60));
    const scrolledTo = (end: boolean) =>
      description.evaluate((field, isToEnd) => {
        let view = field.parentElement;
        while (view?.parentElement && getComputedStyle(view).overflowY !== 'auto') view = view.parentElement;
        if (view && isToEnd) view.scrollTop = view.scrollHeight;
        return view?.scrollTop;
      }, end);
    const end = await scrolledTo(true);
    await description.press('x');
    assert.equal(await scrolledTo(false), end, 'the page scrolls when the host writes');
    await description.fill('Thrown by the river.\n\nHolds <3 stems> of anything.');
    const { height = 0 } = (await description.boundingBox()) ?? {};
    assert.ok(height < 200, `the field is still ${height} px high after most of its text was deleted`);
    await press('Add Variant');
    await type('Variant name', 'Grey');
    await type('Price', '42');
    await press('Save');
    await press('Add Variant');
    await type('Variant name', 'Grey');
    await page.getByText('A variant with this name already exists').waitFor();
    await type('Variant name', 'Green');
    await type('Price', '48');
    await press('Save');
    await page.getByText('$48.00').waitFor();
    await press('Add Variant');
    await type('Variant name', 'Blue');
    await type('Price', '99');
    await press('Save');
    await page.getByText('Blue', { exact: true }).click();
    await press('Remove');
    await page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
    await page.getByText('Blue', { exact: true }).waitFor({ state: 'detached' });
    await press('Back');
    await page.getByText('$42.00 - $48.00').waitFor();
    // On a slow connection, the host opens another page of the editor while the pictures are being uploaded.
    let goOn = () => {};
    const isSlow = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    await page.route('**/files/users/**', (route) => isSlow.then(() => route.continue()));
    await press('Save');
    await press('Advanced Settings');
    const settings = page.getByPlaceholder('SKU #');
    await settings.waitFor();
    goOn();
    await settings.waitFor({ state: 'detached' });
    await page.getByText('Add from inventory').waitFor();

    await wren.page.getByRole('button', { name: 'River Vase' }).click();
    await wren.page.getByText('Holds <3 stems> of anything.', { exact: false }).waitFor();
    await wren.page.getByText('Green', { exact: true }).click();
    await wren.page.getByText('Buy Now').click();
    await wren.page.getByText('Total').locator('..').getByText('$').waitFor();
    await wren.page.getByText('Confirm', { exact: true }).dblclick();
    await wren.page.getByText('Your Order#', { exact: false }).waitFor();
    await wren.page.getByText('Done', { exact: true }).click();

    await page.getByText('River Vase', { exact: true }).last().click();
    await page.getByText('2 Variants').click();
    await page.getByText('Grey', { exact: true }).click();
    await type('Price', '39');
    await press('Save');
    await press('Back');
    await press('Save');
    await wren.page.getByRole('button', { name: 'River Vase' }).click();
    await wren.page.getByText('$39.00 - $48.00').waitFor();
    await wren.page.getByText('Holds <3 stems> of anything.', { exact: false }).waitFor();
  },
);
