import { type Person, walk } from './walk';

/** Opens the share sheet of the page and copies its link. */
const copyLink = async ({ page }: Person) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const share = page.getByRole('button', { name: 'Share', exact: true }).first();
  const sheet = page.getByRole('button', { name: 'Copy Link' });
  // A page opened by its URL lies over others, whose "Share" button may be found first: try until the sheet opens.
  while (!(await sheet.count())) await share.click({ timeout: 2000 }).catch(() => {});
  await sheet.click();
  await sheet.waitFor({ state: 'detached' });
  const { pathname, search } = new URL(await page.evaluate(() => navigator.clipboard.readText()));
  return pathname + search;
};

walk('a friend opens a show through a shared link, and sees that she was waved to it', async ({ person }) => {
  const [ada, june] = await Promise.all([person('Ada'), person('June', 'wide')]);
  await ada.open('/discovery');
  await ada.signIn('+12025550101');
  await ada.open('/live_show_kiln-opening');
  const link = await copyLink(ada);
  await ada.page.getByText('Shared this show').waitFor();
  await ada.page.getByRole('button', { name: 'Share', exact: true }).first().click();
  // Search by role, which skips hidden elements: the previous sheet may still be closing, and contains the same text.
  await ada.page.getByRole('checkbox', { name: '@june_whitlock' }).click();
  await ada.page.getByText('Send 1 wave').click();
  await ada.page.getByText('waved one person to the show.').waitFor();

  await june.open(link);
  for (const seen of ['Kiln opening: what survived?', 'Shared this show', 'waved one person to the show.'])
    await june.page.getByText(seen).first().waitFor();
});

walk('a visitor shares a product and a clip, and a friend opens the links', async ({ person }) => {
  const [visitor, friend] = await Promise.all([person('Visitor', 'wide'), person('Friend')]);
  await visitor.open('/products/mossandclay/speckled-mug');
  await friend.open(await copyLink(visitor));
  await friend.page.getByText('Speckled Breakfast Mug').first().waitFor();
  await visitor.open('/kesclip_v1/mossandclay/glaze-in-the-sun');
  await friend.open(await copyLink(visitor));
  const title = friend.page.getByText('Harbor Blue in the morning sun');
  await title.filter({ visible: true }).first().waitFor();
});
