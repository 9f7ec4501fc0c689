import { enterShow } from './showRoom';
import { type Person, walk } from './walk';

const press = ({ page }: Person, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const sees = ({ page }: Person, text: string | RegExp) =>
  page.getByText(text, { exact: true }).last().waitFor();

walk('a host opens a tip jar, and a viewer tips into it', async ({ person }) => {
  const [host, ada] = await Promise.all([person('Ines'), person('Ada')]);
  await Promise.all([enterShow(host, '+12025550111'), enterShow(ada, '+12025550101')]);
  await press(ada, 'See All');

  await press(host, 'Add Products');
  await press(host, 'Add TipJar');
  await host.page.getByPlaceholder('Description (Optional)').fill('For a new kiln shelf');
  await press(host, 'Create TipJar');
  await host.page.getByRole('button', { name: 'Tips', exact: true }).waitFor();

  await press(ada, 'Tips');
  await sees(ada, 'For a new kiln shelf');
  const amount = ada.page.getByLabel('Quantity');
  await amount.selectText();
  await amount.pressSequentially('6.00');
  await press(ada, 'Less');
  await press(ada, 'Tip $5');
  await sees(ada, '**** 4242');
  await press(ada, 'Confirm');
  await sees(ada, /Thank you for\s+Supporting\s+Moss & Clay/);
  await press(ada, 'Done');
  await sees(host, /Tipped\s*\$5\.00/);
});
