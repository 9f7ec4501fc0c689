import { type Person, walk } from './walk';

const SHOW = '/live_show_kiln-opening';

const enterShow = async ({ open, signIn }: Person, phoneNumber: string) => {
  await open('/discovery');
  await signIn(phoneNumber);
  await open(SHOW);
};
const press = ({ page }: Person, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const sees = ({ page }: Person, text: string) => page.getByText(text, { exact: true }).first().waitFor();

walk('two people bid against each other', async ({ person }) => {
  const [host, marcus, ada] = await Promise.all([person('Ines'), person('Marcus'), person('Ada')]);
  await Promise.all([
    enterShow(host, '+12025550111'),
    enterShow(marcus, '+12025550102'),
    enterShow(ada, '+12025550101'),
  ]);

  await press(host, 'Speckled Breakfast Mug');
  await host.page.getByText('Harbor Blue').click();
  await press(host, 'Auction');
  await sees(host, 'Add Timer');
  await press(host, /^\$28\.00/);
  await host.page.getByLabel('Starting Bid').fill('$20');
  await press(host, 'Confirm');

  await press(marcus, 'Bid $21.00');
  await press(marcus, 'Yes, send my bid');
  await sees(marcus, 'Bid Sent');
  await press(ada, 'Bid $22.00');
  await press(ada, 'Yes, send my bid');
  await sees(ada, 'Bid Sent');

  await sees(marcus, 'Bid $23.00');
  await press(marcus, 'Other prices');
  await press(marcus, /^Enter/);
  await press(marcus, '2');
  await press(marcus, '2');
  await sees(marcus, 'Bid must be higher than $22.00');
  await press(marcus, 'Delete');
  await press(marcus, 'Delete');
  await press(marcus, '3');
  await press(marcus, '0');
  await press(marcus, 'Bid this price');
  await sees(ada, 'Bid $32.00');
});
