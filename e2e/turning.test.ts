import assert from 'node:assert/strict';
import { SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import { type Person, walk } from './walk';

const SHOW = 'liveStreams/kiln-opening';

/** Turns a phone on its side and back, and runs `look` in both orientations. */
const turn = async ({ page }: Person, look: () => Promise<void>) => {
  for (const [width, height] of [
    [844, 390],
    [390, 844],
  ] as const) {
    await page.setViewportSize({ width, height });
    await look();
  }
};

walk('rotating a phone loses neither typed text nor an open checkout', async ({ person, market }) => {
  const [seller, buyer] = await Promise.all([person('Mia'), person('Wren')]);
  await seller.open('/discovery');
  await seller.signIn('+12025550116');
  await seller.open('/schedule');
  const title = seller.page.getByPlaceholder('Show Title');
  await title.fill('Bears on Sunday');
  await turn(seller, async () => assert.equal(await title.inputValue(), 'Bears on Sunday'));

  await buyer.open('/discovery');
  const buyerId = await buyer.signIn('+12025550106');
  await buyer.open('/live_show_kiln-opening?present=listing_orchard-bowl');
  const button = (name: string) => buyer.page.getByRole('button', { name, exact: true }).last();
  await button('Buy Now').click();
  await button('Confirm').waitFor();
  await turn(buyer, () => button('Confirm').waitFor());

  const { documents } = market;
  const [mug] = documents.list(`${SHOW}/listings`).filter(({ data }) => data.name === 'Midnight Mug');
  assert.ok(mug);
  documents.add(`${SHOW}/sendItems`, {
    ...{ type: SendItemType.normal, toUserId: buyerId, status: SendItemStatus.PROCESSING },
    ...{ fromUserId: 'mossandclay', fromUser: {}, listing: mug.data, listingId: mug.id },
    ...{ price: 0, quantity: 1 },
  });
  const offer = buyer.page.getByText('Received Item');
  await buyer.page.waitForTimeout(1000);
  assert.equal(await offer.count(), 0, 'the offered item has opened over the checkout');
  await buyer.page.goBack();
  await offer.waitFor();
});
