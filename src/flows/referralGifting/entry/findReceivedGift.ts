import { filter, firstValueFrom, of, timeout } from 'rxjs';
import type { SentReferralGift } from '@/domain/referral/referralGifts';
import { receivedReferralGifts$ } from '@/services/referrals/receivedReferralGifts$';

/** In ms. After a link was reported, the server may take this long to create its gift. */
const GIVING_TIME = 5000;

/** The unclaimed gift for this catalogue entry, else any other. With `isOnItsWay`, waits a while if there is none. */
export const findReceivedGift = async (referralGiftId: string, { isOnItsWay }: { isOnItsWay: boolean }) => {
  const gifts: SentReferralGift[] = await firstValueFrom(
    isOnItsWay
      ? receivedReferralGifts$.pipe(
          filter(({ length }) => length > 0),
          timeout({ first: GIVING_TIME, with: () => of([]) }),
        )
      : receivedReferralGifts$,
  );
  return gifts.find((gift) => gift.referralGiftId === referralGiftId) ?? gifts[0];
};
