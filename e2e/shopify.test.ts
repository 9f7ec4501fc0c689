import assert from 'node:assert/strict';
import { openTab, waitForFocus, walk } from './walk';

walk(
  'a seller edits her storefront from the inventory, and links her Shopify shop',
  async ({ person, allowConsoleErrors }) => {
    allowConsoleErrors(/400|only letters, digits and hyphens/);
    const { page, open, signIn, dialogs } = await person('Mia');
    const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
    await open('/storefront');
    await signIn('+12025550116');
    await openTab(page, 'Inventory');
    const tile = button(/^Storefront \([1-9]\d*\)$/);
    const count = Number((await tile.getAttribute('aria-label'))?.match(/\d+/));
    await page.getByLabel('What to do with Pepper the Cat').click();
    await page.getByRole('menuitem', { name: 'Remove from Storefront' }).click();
    await button(`Storefront (${count - 1})`).click();
    await page.getByRole('heading', { name: `Storefront (${count - 1})` }).waitFor();
    await page.getByRole('checkbox', { name: 'Pepper the Cat', checked: false }).click();
    await page.getByLabel('On your storefront').getByText('Pepper the Cat').waitFor();

    await open('/settings');
    await button('Integrations').click();
    await button('Shopify Inactive').click();
    const name = page.getByRole('textbox', { name: 'Store Name' });
    await waitForFocus(name);
    await name.fill('cuddle post');
    await Promise.all([page.waitForEvent('dialog'), button('Connect').click()]);
    assert.deepEqual(dialogs, ['A store name has only letters, digits and hyphens.']);
    await name.fill('cuddle-post');
    const [shop] = await Promise.all([page.context().waitForEvent('page'), button('Connect').click()]);
    await shop.getByRole('button', { name: /Allow/ }).click();
    await shop.getByText('Your shop is linked').waitFor();
    await open('/settings');
    await button('Integrations').click();
    await button('Shopify Active').waitFor();
  },
);
