import { openTab, type Person, walk } from './walk';
import { pressWithinReach } from './withinReach';

const mugs = ({ page }: Person, left: number) =>
  page.getByText(String(left), { exact: true }).first().waitFor();

walk(
  'after a purchase in a live show, the host sees the new stock, and both users see the order in their lists',
  async ({ person }) => {
    const [wren, host] = await Promise.all([person('Wren'), person('Ines', 'wide')]);
    const press = ({ page }: Person, name: string) => page.getByRole('button', { name }).last().click();
    const seeOrder = ({ page }: Person, words: RegExp) => page.getByRole('button', { name: words }).waitFor();
    await Promise.all([wren.open('/me/orders'), host.open('/storefront/orders')]);
    await Promise.all([wren.signIn('+12025550103'), host.signIn('+12025550111')]);
    await Promise.all([seeOrder(wren, /Moss & Clay.*\$37\.48/), seeOrder(host, /wren_callaghan.*\$37\.48/)]);

    await openTab(host.page, 'Home');
    await host.page.getByRole('link', { name: /^Kiln opening/ }).click();
    await mugs(host, 2);
    const { page } = wren;
    await openTab(page, 'My Activity');
    await page.getByRole('link', { name: 'Moss & Clay' }).click();
    await openTab(page, 'Shows');
    await page.getByRole('button', { name: /Kiln opening/ }).click();
    await press(host, 'Options of First Snow Mug');
    await host.page.getByRole('menuitem', { name: 'Feature' }).click();
    await press(wren, 'First Snow Mug');
    await page.getByText('Buy Now').last().waitFor();
    await page.goBack();
    await page.getByText('Buy Now').waitFor({ state: 'detached' });
    await press(wren, 'First Snow Mug');
    await page.getByText('Buy Now').last().click();
    await page.getByText('$27.73').waitFor();
    await page.getByText('Confirm', { exact: true }).dblclick();
    await page.getByText(/^Your Order#/).waitFor();
    await mugs(host, 1);
    await page.getByText('Done', { exact: true }).click();
    await page.waitForFunction(() => document.title.startsWith('Kiln opening'));

    await press(host, 'Leave the show');
    await openTab(host.page, 'Orders');
    await seeOrder(host, /wren_callaghan.*\$27\.73/);
    await press(wren, 'Leave the show');
    await page.getByRole('button', { name: 'Back' }).last().click();
    await openTab(page, 'Purchases');
    await seeOrder(wren, /Moss & Clay.*\$27\.73/);
  },
);

walk(
  'a buyer without an address or card can buy from a store’s page on a small phone screen',
  async ({ person }) => {
    const { page, open, signIn } = await person('Hana');
    await page.setViewportSize({ width: 390, height: 560 });
    const press = (text: string) =>
      pressWithinReach(page.getByText(text, { exact: true }).filter({ visible: true }).last());
    await open('/profile/lowhum');
    await signIn('+12025550108');
    await press('Lagoon Speaker');
    await press('Buy Now');
    await press('Add address');
    await press('Select State');
    await press('WY - Wyoming');
    await press('Use fake address');
    await press('Save');
    // The rows still move while the form closes, so a tap could begin on one row and end on the next.
    await page.getByText('Use fake address').waitFor({ state: 'detached' });
    await press('Enter Card Details');
    const card = {
      'Name on card': 'Hana Ito',
      'Card number': '4242424242424242',
      'MM/YY': '12/99',
      CVC: '123',
    };
    for (const [field, text] of Object.entries(card)) await page.getByLabel(field).fill(text);
    await press('Billing Address to be same as Shipping Address?');
    await press('Save');
    await page.getByText('**** 4242').waitFor();
    await open('/profile/lowhum');
    await press('Kvr Shipping Available');
    await press('Done');
    await press('Lagoon Speaker');
    await press('Buy Now');
    await press('Confirm');
    await page.getByText(/^Your Order#/).waitFor();
    await press('Done');
  },
);
