import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { provideCloud } from '@/services/cloud';
import { serviceFactory } from '@/services/registry/serviceFactory';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const show = { type: 'liveShow', liveStreamId: 'kiln' } as const;
const path = 'liveStreams/kiln';
const { giveawayServiceHelper: giveaways, sendItemServiceHelper: sendItems } = serviceFactory;

const openShow = async (uid: string) => {
  const hub = createHub();
  const { documents, accounts } = hub;
  const window = provideCloud(openClient(hub));
  routeFetchToHub(hub);
  for (const id of ['ines', 'ann', 'bob']) {
    accounts.put({ uid: id });
    documents.set(`profiles/${id}`, { firstName: id });
  }
  const mug = { sellerId: 'ines', listingId: 'mug', listing: {} };
  documents.set('stores/ines/listings/mug', { name: 'Mug', price: 20 });
  documents.set(path, { primary: { userId: 'ines' } });
  documents.set(`${path}/giveawayItems/open`, { ...mug, status: 'created', totalEntrants: 1 });
  documents.set(`${path}/giveawayItems/open/entrants/ann`, { profile: {}, joinedAt: window.Timestamp.now() });
  documents.set(`${path}/sendItems/sent`, { ...mug, status: 'PROCESSING', toUserId: 'ann' });
  await window.auth.signInWithCustomToken(accounts.customToken(uid));
  return () =>
    ['giveawayItems', 'sendItems'].flatMap((collection) =>
      documents
        .list(`${path}/${collection}`)
        .map(({ data }) => `${data.status} ${data.totalEntrants}`)
        .sort(),
    );
};

const newGiveaway = { images: [], name: 'Warm hands', description: '', listingId: 'mug' };
const asPrize = { quantity: 1, subtotal: 0, needShippingFee: false };
const offer = { listingId: 'mug', quantity: 1, to: 'ann', price: 12, needShippingFee: true };

test.each<[string, string, () => Promise<unknown>]>([
  ['enters a giveaway', 'bob', () => giveaways.enterGiveaway(show, 'open')],
  ['declines a send item', 'ann', () => sendItems.rejectSendItem(show, 'sent')],
  ['opens a giveaway', 'ines', () => giveaways.createGiveaway(show, newGiveaway)],
  [
    'assigns a winner',
    'ines',
    () => giveaways.assignGiveawayWinner(show, 'open', { ...asPrize, winnerId: 'ann' }),
  ],
  ['cancels a giveaway', 'ines', () => giveaways.cancelGiveaway(show, 'open')],
  ['sends an item', 'ines', () => sendItems.createSendItem('kiln', offer)],
])(
  'a user who %s and retries after a lost response gets the same result as with one attempt',
  async (_, uid, act) => {
    const outcome = await openShow(uid);
    const before = outcome();
    await act();
    expect(outcome()).not.toEqual(before);

    const outcomeOfTwo = await openShow(uid);
    loseResponse('/v1/');
    await expect(act()).rejects.toThrow('The server cannot be reached');
    await act();
    expect(outcomeOfTwo()).toEqual(outcome());
  },
);
