import { addressHandlers } from '@backend/handlers/accounts/addresses';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { firstValueFrom } from 'rxjs';
import type { StoredAddress } from '@/api/models/records';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { UserServiceHelper } from './UserServiceHelper';

const sample = {
  firstName: 'Ann',
  lastName: 'Lee',
  primaryPhone: '+12025550101',
  email: 'ann@example.com',
  city: 'Portland',
  state: 'OR',
  country: 'US',
  postalCode: '97205',
};
const at = (line1: string): StoredAddress => ({ ...sample, line1, compareHash: line1 });

const hub = createHub();
const window = provideCloud(openClient(hub));
const signIn = () => window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
afterEach(() => window.auth.signOut());

/** The server responds immediately, and the updated address book arrives a little later. */
const openBook = (defaultAddress: StoredAddress | null, ...extraAddresses: StoredAddress[]) => {
  const server = createHub();
  const path = 'privateProfiles/ann';
  for (const { documents } of [hub, server]) documents.set(path, { defaultAddress, extraAddresses });
  const watchSeller = jest.fn(async () => {});
  const sent: unknown[] = [];
  const helper = new UserServiceHelper({
    userApiControllerUpdateBuyerAddress: async (params) => {
      sent.push(params.updateBuyerAddressRequest);
      const me = { uid: 'ann', claims: {} };
      const call = {
        params,
        me,
        deviceId: null,
        webUrl: '',
        ownUrl: '',
        market: server,
        chat: { send: () => {} },
      };
      const answer = await addressHandlers.userApiControllerUpdateBuyerAddress?.(call);
      void sleep(20).then(() => hub.documents.set(path, server.documents.get(path) ?? {}));
      return answer ?? {};
    },
    userApiControllerWatchSeller: watchSeller,
  });
  const lines = async () => {
    await sleep(30);
    const { defaultAddress: first, extraAddresses: others } = await firstValueFrom(helper.addresses$);
    return [first?.line1, ...others.map(({ line1 }) => line1)];
  };
  return { helper, lines, sent, watchSeller };
};

test('simultaneous changes are applied to the right addresses', async () => {
  const { helper, lines } = openBook(at('home'), at('work'), at('gym'), at('cabin'));
  await signIn();
  const [, , added] = await Promise.all([
    helper.addressDelete('work'),
    helper.addressDelete('gym'),
    helper.addressAdd({ ...sample, line1: 'boat' }),
    helper.addressMarkAsDefault('cabin'),
  ]);
  expect(added.compareHash).toEqual(expect.any(String));
  expect(await lines()).toEqual(['cabin', 'boat', 'home']);
  await helper.addressUpdate(added.compareHash ?? '', { ...sample, line1: 'ship' });
  expect(await lines()).toEqual(['ship', 'cabin', 'home']);
});

test('a request names an extra address by its index, and the default address without one', async () => {
  const { helper, sent } = openBook(null, at('work'), at('gym'));
  await signIn();
  await helper.addressUpdate('gym', at('pool'));
  await helper.addressMarkAsDefault('nowhere');
  await helper.addressDelete('nowhere');
  const { compareHash = '' } = (await helper.getDefaultAddress()) ?? {};
  await helper.addressMarkAsDefault(compareHash);
  await helper.addressDelete(compareHash);
  await helper.addressUpdate('nowhere', at('new'));
  expect(sent).toEqual([
    { address: at('pool'), asDefault: true, pos: 1 },
    { deleteThis: true },
    { address: at('new'), asDefault: true, pos: -1 },
  ]);
});

test('the first remaining address becomes the default when the default is deleted', async () => {
  const { helper, lines } = openBook(at('home'), at('work'), at('gym'));
  await signIn();
  await helper.addressDelete('home');
  expect(await lines()).toEqual(['work', 'gym']);
  await helper.addressDelete('work');
  await helper.addressDelete('gym');
  expect(await lines()).toEqual([undefined]);
});

test('a refused change rejects, and the next change still goes through', async () => {
  const { helper, lines } = openBook(at('home'));
  await signIn();
  const refused = helper.addressAdd({ ...sample, line1: ' ' });
  const added = helper.addressAdd({ ...sample, line1: 'work' });
  await expect(refused).rejects.toThrow('This address is not complete.');
  await added;
  expect(await lines()).toEqual(['work', 'home']);
});

test('without a signed-in user the address book is empty, and no request is sent', async () => {
  const { helper, sent, watchSeller } = openBook(at('home'));
  expect(await firstValueFrom(helper.addresses$)).toEqual({ addresses: [], extraAddresses: [] });
  expect(await helper.getDefaultAddress()).toBeUndefined();
  await expect(helper.addressAdd(at('work'))).rejects.toThrow('sign in');
  await helper.reportRecentlyViewedSeller('bo');
  await signIn();
  await helper.reportRecentlyViewedSeller('ann');
  expect([sent, watchSeller.mock.calls]).toEqual([[], []]);
  watchSeller.mockRejectedValueOnce(new Error('offline'));
  await helper.reportRecentlyViewedSeller('bo');
  expect(watchSeller).toHaveBeenCalledWith({ userId: 'ann', watchSellerRequest: { sellerId: 'bo' } });
});
