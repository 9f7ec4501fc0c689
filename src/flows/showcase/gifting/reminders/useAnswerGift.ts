import { useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { showInfo } from '@/domain/show/showInfo';
import type { GiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import { giftFacts } from '@/flows/showcase/gifting/giftFacts';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useHasGone } from '@/services/async/useHasGone';
import { captureException } from '@/services/errors/captureException';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { markReminderProcessed } from '@/services/profiles/profileReminders';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

const reasons = {
  accepted: 'You have accepted this gift already.',
  canceled: 'This gift has been canceled already.',
};
type Answer = keyof typeof reasons;

/** Reads from the error whether the gift was answered before: the response to an earlier attempt may have been lost. */
const answerBefore = (failure: unknown) =>
  /can not \w+ order for status: (accepted|canceled)/.exec(errorMessage(failure))?.[1] as Answer | undefined;

/** Lets the user accept or decline a gift. After either, they are asked to follow the giver. */
export const useAnswerGift = ({ id, orderInfo }: GiftReminder) => {
  const { sourceLiveStream } = showInfo(useCurrentShow());
  const { actions, displayFollowSellerUpSell$ } = useShowCaseContext();
  const { orderService } = useServiceFactory();
  const [isAnswered, setIsAnswered] = useState(false);
  const hasGone = useHasGone();
  const { orderId, senderId, sellerId, listingSnapshot, quantity, variantId, recipient } = orderInfo;

  const report = (event: 'giftingOrderAccepted' | 'giftingOrderDeclined') => {
    if (!sourceLiveStream) return;
    AnalyticEvents.default[event]({
      ...giftFacts(sourceLiveStream, { listing: listingSnapshot, quantity, variantId }),
      listingId: orderInfo.listingId,
      initiatorType: senderId === sellerId ? 'host' : 'audience',
      orderId,
      receiverUserId: orderInfo.recipientId,
      receiverUserName: nicknameWithInitial(recipient),
    });
  };
  const finish = async () => {
    try {
      await markReminderProcessed(requireUserId(), id);
      setIsAnswered(true);
    } catch (failure) {
      captureException(failure);
    }
    // If the user has left this page, don't close what the sheet shows now.
    if (!hasGone.current) actions.current?.finish();
    displayFollowSellerUpSell$.next(senderId);
  };

  const answer = async (wanted: Answer, send: () => Promise<unknown>) => {
    try {
      await send();
      report(wanted === 'accepted' ? 'giftingOrderAccepted' : 'giftingOrderDeclined');
    } catch (failure) {
      const given = answerBefore(failure);
      if (!given) throw failure;
      if (given !== wanted) showAlert(reasons[given]);
    }
    await finish();
  };
  const accept = () => answer('accepted', () => orderService.orderApiControllerAcceptGifting({ orderId }));
  const decline = () =>
    answer('canceled', () => orderService.orderApiControllerCancelOrder({ orderId, cancelOrderRequest: {} }));
  return { accept, decline, isAnswered };
};
