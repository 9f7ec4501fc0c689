import assert from 'node:assert/strict';
import { SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import { pressTwice, walk } from './walk';

const SHOW = 'liveStreams/kiln-opening';

walk('a viewer who presses everything twice buys and answers nothing unseen', async ({ person, market }) => {
  const { page, open, signIn } = await person('Ada');
  await open('/live_show_kiln-opening');
  const toUserId = await signIn('+12025550101');
  const { documents } = market;
  const [mug] = documents.list(`${SHOW}/listings`).filter(({ data }) => data.name === 'Midnight Mug');
  assert.ok(mug);
  const send = () =>
    documents.add(`${SHOW}/sendItems`, {
      ...{ type: SendItemType.normal, toUserId, status: SendItemStatus.PROCESSING },
      ...{ fromUserId: 'mossandclay', fromUser: {}, listing: mug.data, listingId: mug.id },
      ...{ price: 0, quantity: 1 },
    });
  send();
  send();
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const question = page.getByText('Kindly Decline');

  await pressTwice(button('Accept'), button('Accept and purchase for $0.00'));
  await pressTwice(button('Accept and purchase for $0.00'), button('Done'));
  await page.getByText(/^Your Order#/).waitFor();
  await pressTwice(button('Done'), question);
  await page.waitForTimeout(1000);
  await question.waitFor();
  assert.equal(await page.getByText(/^Accept and purchase/).count(), 0);
});
