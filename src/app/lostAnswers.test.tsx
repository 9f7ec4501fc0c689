import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook } from '@testing-library/react-native';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { StoreType } from '@/domain/enums/users';
import { useCreateUpcomingShow } from '@/flows/golive/schedule/useCreateUpcomingShow';
import { useWiredRequestClaimOtherGift } from '@/flows/referralGifting/claim/alternative/useWiredRequestClaimOtherGift';
import { useWithdraw } from '@/flows/seller-application/payouts/useWithdraw';
import { useSendApplication } from '@/flows/seller-application/useSendApplication';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { serviceFactory } from '@/services/registry/serviceFactory';
import { services } from '@/services/registry/services';
import { Timestamp } from '@/wire/values';

// Skips the wait for a lost result, so that the action fails immediately.
jest.mock('@/services/rest/pollForAWhile', () => ({ pollForAWhile: async () => undefined }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/uploads/uploadFile', () => ({ uploadFile: async () => 'https://files/1' }));
jest.mock('@/services/session/useCurrentUserProfile', () => ({
  useCurrentUserProfile: () => ({ id: 'nora', firstName: 'Nora' }),
}));

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
const DAY = 86_400_000;
const inDays = (days: number) => Timestamp.fromMillis(Date.now() + days * DAY);
beforeAll(() => {
  documents.set('profiles/ines', { firstName: 'Ines', userType: 'verifiedSeller' });
  documents.set('profiles/nora', { firstName: 'Nora', userType: 'normal' });
  documents.set('stores/ines', { name: 'Kiln & Co' });
  documents.set('stores/ines/publicListings/mug', { name: 'Mug', price: 20, quantity: 5 });
  documents.set('privateProfiles/ines', { payoutMethodBank: {} });
  documents.set('readonlyProfiles/ines', { taxIDConfirmed: true, withdrawableBalance: 100 });
  documents.set('referralGifts/mug', {
    storeId: 'ines',
    listingId: 'mug',
    listing: { name: 'Mug' },
    active: true,
  });
  documents.set('sentReferralGifts/vase', {
    receiverId: 'nora',
    received: false,
    expiredAt: inDays(1),
    referralGiftingLink: { userId: 'ines' },
  });
  documents.set('coupons/glaze', {
    code: 'GLAZE5',
    type: 'freeShipping',
    enabled: true,
    createdAt: inDays(-1),
    startedAt: inDays(-1),
    expiredAt: inDays(1),
  });
});

const show = {
  video: 'film.mp4',
  cover: 'cover.jpg',
  title: 'Bears ',
  date: inDays(2).toDate(),
  practiceMode: false,
  event: [],
};
const application = {
  storeType: StoreType.Business,
  sellerCode: 'noraquill',
  firstName: 'Nora',
  lastName: 'Quill',
  storeName: 'noraquill',
  email: sampleAddress.email,
  phone: sampleAddress.primaryPhone,
  socialAccounts: { instagramUrl: 'https://instagram.com/nora' },
  country: 'US',
  sellerAddress: sampleAddress,
  productSource: 'both',
  allowSMS: false,
};
const otherGift = {
  sentReferralGiftId: 'vase',
  alternativeReferralGiftId: 'mug',
  alternativeReferralGiftSellerId: 'ines',
  alternativeReferralGiftListingId: 'mug',
  shippingAddress: sampleAddress,
};

interface Case {
  what: string;
  uid: string;
  path: string;
  /** The collection that the action adds to, and its size after the action has been repeated on purpose. */
  place: string;
  afterNext: number;
  useAct: () => () => Promise<unknown>;
}
test.each<Case>([
  {
    what: 'withdrawal',
    uid: 'ines',
    path: '/users/ines/withdraw-transactions',
    place: 'withdrawTransactions',
    afterNext: 2,
    useAct: () => {
      const withdraw = useWithdraw();
      return async () => (await withdraw(40.1)).onSeen();
    },
  },
  {
    what: 'announcement of a show',
    uid: 'ines',
    path: '/upcoming-shows',
    place: 'upcomingShows',
    afterNext: 2,
    useAct: () => {
      const { request } = useCreateUpcomingShow();
      return () => request(show, undefined, () => {});
    },
  },
  {
    what: 'application to become a seller',
    uid: 'nora',
    path: '/app-seller-applications',
    place: 'appSellerApplications',
    afterNext: 1,
    useAct: () => {
      const send = useSendApplication();
      return () => send(application);
    },
  },
  {
    what: 'claim of an alternative gift',
    uid: 'nora',
    path: '/orders',
    place: 'orders',
    afterNext: 1,
    useAct: () => {
      const claim = useWiredRequestClaimOtherGift();
      return () => claim(otherGift);
    },
  },
  {
    what: 'redemption of a promo code',
    uid: 'nora',
    path: ':redeem',
    place: 'redeemedCoupons',
    afterNext: 1,
    useAct: () => () => serviceFactory.couponServiceHelper.redeemCode('glaze5'),
  },
])(
  'a retry after a lost response does not repeat the $what',
  async ({ uid, path, place, afterNext, useAct }) => {
    provideCloud(await openSignedIn(hub, uid));
    const { result } = renderHook(useAct, { wrapper: ServiceFactoryProvider });
    const run = async () => {
      await act(() => result.current());
    };
    loseResponse(path);
    await expect(run()).rejects.toThrow('check your connection');
    expect(documents.list(place)).toHaveLength(1);
    await run();
    expect(documents.list(place)).toHaveLength(1);
    await run().catch(() => {});
    expect(documents.list(place)).toHaveLength(afterNext);
  },
);

test('a retry creates a withdrawal only if the first request never arrived, even if the balance has changed since', async () => {
  provideCloud(await openSignedIn(hub, 'ines'));
  const balance = (withdrawableBalance: number) =>
    documents.update('readonlyProfiles/ines', { withdrawableBalance });
  const made = () => documents.list('withdrawTransactions').map(({ data }) => data.withdrawableAmount);
  for (const { id } of documents.list('withdrawTransactions')) documents.delete(`withdrawTransactions/${id}`);
  balance(100);
  const { result } = renderHook(useWithdraw, { wrapper: ServiceFactoryProvider });
  const withdraw = async (amount: number) => (await result.current(amount)).onSeen();

  const send = jest.spyOn(
    services.withdrawTransactionService,
    'withdrawTransactionApiControllerCreateWithdraw',
  );
  send.mockRejectedValueOnce(new TypeError('offline'));
  await expect(withdraw(20)).rejects.toThrow('offline');
  await withdraw(50);
  await withdraw(20);
  expect(made().sort()).toEqual([20, 50]);

  loseResponse('/users/ines/withdraw-transactions');
  await expect(withdraw(30)).rejects.toThrow('check your connection');
  balance(200);
  await withdraw(30);
  expect(made().sort()).toEqual([20, 30, 50]);
});

test('after a lost response, announcing the show again with another title replaces the first one', async () => {
  provideCloud(await openSignedIn(hub, 'ines'));
  const { result } = renderHook(() => useCreateUpcomingShow().request, { wrapper: ServiceFactoryProvider });
  const announce = async (title: string) => {
    await act(() => result.current({ ...show, title }, undefined, () => {}));
  };
  const corrected = () => documents.list('upcomingShows').filter(({ data }) => /Cubs/.test(`${data.title}`));
  loseResponse('/upcoming-shows');
  await expect(announce('Cubs tonight')).rejects.toThrow('check your connection');
  expect(corrected()).toHaveLength(1);
  await announce('Cubs tomorrow');
  expect(corrected().map(({ data }) => data.title)).toEqual(['Cubs tomorrow']);
});
