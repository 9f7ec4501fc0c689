import { useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { showInfo } from '@/domain/show/showInfo';
import type { GiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import { giftFacts } from '@/flows/showcase/gifting/giftFacts';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { captureException } from '@/services/errors/captureException';
import { errorMessage } from '@/services/errors/errorMessage';
import { markReminderProcessed } from '@/services/profiles/profileReminders';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

const isCanceledAlready = (failure: unknown) =>
  errorMessage(failure).includes('can not cancel order for status: canceled');

/** Takes the gift or leaves it. Either way its giver is somebody to follow. */
export const useAnswerGift = ({ id, orderInfo }: GiftReminder) => {
  const { sourceLiveStream } = showInfo(useCurrentShow());
  const { actions, displayFollowSellerUpSell$ } = useShowCaseContext();
  const { orderService } = useServiceFactory();
  const [isAnswered, setIsAnswered] = useState(false);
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
    actions.current?.finish();
    displayFollowSellerUpSell$.next(senderId);
  };

  const accept = async () => {
    await orderService.orderApiControllerAcceptGifting({ orderId });
    report('giftingOrderAccepted');
    await finish();
  };
  const decline = async () => {
    try {
      await orderService.orderApiControllerCancelOrder({ orderId, cancelOrderRequest: {} });
      report('giftingOrderDeclined');
    } catch (failure) {
      if (!isCanceledAlready(failure)) throw failure;
    }
    await finish();
  };
  return { accept, decline, isAnswered };
};
