import { filter, firstValueFrom, of, timeout } from 'rxjs';
import type { SentReferralGift } from '@/domain/referral/referralGifts';
import { receivedReferralGifts$ } from '@/services/referrals/receivedReferralGifts$';

/** How long the server may take to give the gift of a link that has just been reported, in ms. */
const GIVING_TIME = 5000;

/** The gift of this catalogue entry, else any that waits. With `isOnItsWay` an empty list is not the last word yet. */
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
