import { type Person, walk } from './walk';

const teapots = ({ page }: Person, left: number) =>
  page.getByText(String(left), { exact: true }).first().waitFor();

walk('somebody buys from a live show and the host sees one left', async ({ person }) => {
  const [wren, host] = await Promise.all([person('Wren'), person('Ines', 'wide')]);
  for (const [{ open, signIn }, phoneNumber, path] of [
    [host, '+12025550111', '/live_show_kiln-opening'],
    [wren, '+12025550103', '/live_show_kiln-opening?present=listing_rainy-day-teapot'],
  ] as const) {
    await open('/discovery');
    await signIn(phoneNumber);
    await open(path);
  }
  await teapots(host, 2);

  const { page } = wren;
  await page.getByText('Buy Now').click();
  await page.getByText('$98.10').waitFor();
  await page.getByText('Confirm', { exact: true }).dblclick();
  await page.getByText(/^Your Order#/).waitFor();
  await teapots(host, 1);
  await page.getByText('Done', { exact: true }).click();
});
