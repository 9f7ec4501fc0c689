import { useMemo } from 'react';
import { firstValueFrom } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { finishFrom } from '@/appComponents/showSheet/finishFrom';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { showInfo } from '@/domain/show/showInfo';
import type { AuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { useAuctionContext } from '@/flows/showcase/auction/context/AuctionContext';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { sleep } from '@/services/async/sleep';
import { usePersistFn } from '@/services/async/usePersistFn';
import { CancelError } from '@/services/errors/CancelError';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { BidHistoryManager } from './BidHistoryManager';
import { useAskBeforeFirstBid } from './FirstBidQuestionProvider';
import { preparationsBeforeBidding$ } from './preparationsBeforeBidding$';
import { useAuctionBiddingPrerequisites } from './useAuctionBiddingPrerequisites';

/** How long the sheet takes to close after the card form, in ms. The next step waits for that. */
const SHEET_LEAVES = 500;

/** All steps between a press and a bid: sign-in, card, address, and a confirmation of the first bid in each show. */
export const useBidFlow = (
  { isBidding, placeBidAsync }: Pick<AuctionBidding, 'isBidding' | 'placeBidAsync'>,
  onBidSuccess?: () => void,
) => {
  const { identifier } = showInfo(useCurrentShow());
  const { actions } = useShowCaseContext();
  const { userServiceHelper } = useServiceFactory();
  const presentLogin = usePresentLogin();
  const userId = useCurrentUserId();
  // biome-ignore lint/correctness/useExhaustiveDependencies: signing out clears the stored history
  const history = useMemo(() => new BidHistoryManager(), [userId]);
  const isReady = useAuctionBiddingPrerequisites() !== null;
  const ask = useAskBeforeFirstBid();
  const activeAuctionId$ = useAuctionContext()?.activeAuctionId$;
  const shownAuctionId = useAuctionMoment().auction?.id;

  // If a form is left without saving, its promise never settles: the bid is dropped, and the next press starts over.
  const requirePaymentMethod = () =>
    new Promise<void>((resolve) =>
      actions.current?.present('_newPayment', {
        tip: 'Note: you have to add a credit card in order to bid.',
        onCreated: async () => {
          finishFrom('_newPayment', actions);
          await sleep(SHEET_LEAVES);
          resolve();
        },
      }),
    );
  const requireAddress = () =>
    new Promise<void>((resolve) =>
      actions.current?.present('_address_create', {
        onComplete: async (address) => {
          await userServiceHelper.addressAdd(address);
          finishFrom('_address_create', actions);
          resolve();
        },
      }),
    );

  const placeBid = usePersistFn(async (price: number, isStillOffered: () => boolean) => {
    if (!isReady || isBidding) return;
    // Read again, because the user may have just signed in.
    const { isPaymentMethodRequired, isAddressRequired } = await firstValueFrom(preparationsBeforeBidding$());
    if (isPaymentMethodRequired) await requirePaymentMethod();
    if (isAddressRequired) await requireAddress();
    if (!isStillOffered()) return;
    const bid = async () => {
      if (!isStillOffered()) return;
      await placeBidAsync(price);
      onBidSuccess?.();
    };
    if (await history.getIsFirstBidForShow(identifier)) {
      // Don't check card and address again: the database may not report the ones that were just saved yet.
      const confirm = async () => {
        await history.logBidForShow(identifier);
        await bid();
      };
      ask({ price, onConfirm: () => confirm().catch(onErrorAlert) });
      return;
    }
    await bid();
  });
  return usePersistFn(async (price: number) => {
    if (!isReady || isBidding) return;
    // The steps before the bid take time. By then the next product may be on offer, even if it isn't rendered yet.
    const auctionId = shownAuctionId;
    const isStillOffered = () => activeAuctionId$?.value === auctionId;
    try {
      if (!currentUserId()) await presentLogin();
    } catch (failure) {
      if (failure instanceof CancelError) return;
      throw failure;
    }
    await placeBid(price, isStillOffered);
  });
};
