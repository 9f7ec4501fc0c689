import assert from 'node:assert/strict';
import { pressTile } from './places';
import { waitForFocus, walk } from './walk';
import { comesIntoView } from './withinReach';

walk('a host adds, removes and features products, and the viewers see it immediately', async ({ person }) => {
  const host = await person('Ines', 'wide');
  const [desk, phone] = [await person('Desk', 'wide'), await person('Phone')];
  await host.open('/discovery');
  await host.signIn('+12025550111');
  for (const { open } of [host, desk, phone]) await open('/live_show_kiln-opening');
  const product = (name: string) => desk.page.getByText(name, { exact: true });
  const remove = async (name: string) => {
    await host.page.getByRole('button', { name: `Options of ${name}` }).click();
    await host.page.getByRole('menuitem', { name: 'Remove from show' }).click();
    await product(name).last().waitFor({ state: 'detached' });
  };

  await desk.page.getByText('Products', { exact: true }).waitFor();
  // The focus moves into the product's page when that opens, and back to the product when it closes.
  const vase = desk.page.locator('[tabindex="0"]', { hasText: /\$[\d.]+Moon Vase$/ });
  await vase.press('Enter');
  await desk.page.locator(':focus', { has: desk.page.getByRole('button', { name: 'Buy Now' }) }).waitFor();
  await desk.page.keyboard.press('Tab');
  await waitForFocus(desk.page.getByLabel('Show the picture on the whole screen').first());
  await desk.page.getByRole('button', { name: 'Back' }).last().press('Enter');
  await waitForFocus(vase);

  await remove('Orchard Bowl');
  await host.page.getByRole('button', { name: 'Add from inventory' }).click();
  await pressTile(host.page.getByText('Orchard Bowl', { exact: true }));
  await host.page.getByRole('button', { name: 'Add Listings (1)' }).click();
  await product('Orchard Bowl').waitFor();
  await phone.page.getByRole('button', { name: 'Orchard Bowl' }).click();
  await phone.page.getByText('Wide enough for a week of fruit.', { exact: false }).waitFor();
  await phone.page.getByRole('button', { name: 'Back' }).click();

  await host.page.getByRole('button', { name: 'Options of Tall Window Vase' }).click();
  await host.page.getByRole('menuitem', { name: 'Feature' }).click();
  await phone.page.getByRole('button', { name: 'Tall Window Vase' }).waitFor();
  assert.equal(host.dialogs.filter((text) => text.includes('can not be undone')).length, 1);

  await desk.page.getByRole('button', { name: 'Search' }).click();
  await desk.page.getByPlaceholder('Search...').fill('vase');
  await product('Orchard Bowl').waitFor({ state: 'detached' });
  await product('Moon Vase').filter({ visible: true }).first().waitFor();
  await desk.page.getByPlaceholder('Search...').fill('anchor');
  await desk.page.getByText('Your search does not match any products.', { exact: false }).waitFor();

  // The host's window becomes as low as a phone on its side.
  await host.page.setViewportSize({ width: 844, height: 390 });
  await host.page.getByRole('button', { name: 'Show actions' }).click();
  await host.page.getByRole('button', { name: 'Add a Timer' }).click();
  await host.page.getByPlaceholder('Timer name').fill('Until the glaze is dry');
  const minutes = host.page.getByRole('spinbutton', { name: 'minutes' });
  await comesIntoView(minutes);
  await host.page.getByText('2 m', { exact: true }).click();
  // The wheel turns for a moment. A "Save" before its end would take the number that it shows by then, even 0.
  await minutes.and(host.page.locator('[aria-valuenow="2"]')).waitFor();
  await host.page.getByRole('button', { name: 'Save' }).click();
  await phone.page.getByText('Until the glaze is dry').waitFor();
  await comesIntoView(host.page.getByRole('button', { name: 'Done' }));
});
