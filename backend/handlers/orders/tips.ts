import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import { requireAdmission } from '@backend/handlers/shows/admissions';
import { requireHost, sellerOfShow } from '@backend/handlers/shows/hosting';
import { findShow, requireUnfinished } from '@backend/handlers/shows/liveStreams';
import { addToBalance } from '@backend/handlers/stores/payouts';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { isTipAmount, kTipRange } from '@/domain/tips/TipJar';
import type { TippingOrder } from '@/domain/tips/TippingOrder';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { checkPayment } from './ordersPayment';

const FIRST_TIP_NUMBER = 5001;

interface Tip extends Pick<TippingOrder, 'tipperId' | 'recipientId' | 'createdAt'> {
  total: number;
}

/** Stores a tip, and adds the full amount to its recipient's available balance. */
export const recordTip = (documents: Documents, { total, ...tip }: Tip) => {
  addToBalance(documents, tip.recipientId, total);
  return documents.add('tippingOrders', {
    ...tip,
    orderNumber: String(documents.list('tippingOrders').length + FIRST_TIP_NUMBER),
    tipperProfile: profileCopy(documents, tip.tipperId),
    recipientProfile: profileCopy(documents, tip.recipientId),
    priceComponents: { total, tipperPaidAmount: total },
  } satisfies Omit<TippingOrder, 'id'>);
};

export const tipHandlers: Handlers = {
  liveStreamApiControllerCreateTip: ({ params, me, market: { documents } }) => {
    const { liveStreamId, createTipRequest } = params;
    const { name, description, defaultImage, minimumAmount, stepAmount } = createTipRequest;
    requireHost(documents, liveStreamId, me);
    requireUnfinished(findShow(documents, liveStreamId));
    const tips = `liveStreams/${liveStreamId}/tips`;
    if (documents.list(tips).length) refuse('ALREADY_EXISTS', 'This show has a tip jar already.');
    return { id: documents.add(tips, { name, description, defaultImage, minimumAmount, stepAmount }) };
  },

  /** The caller tips the show's host, whoever the request names. */
  tippingOrderApiControllerCreateOrder: ({ params: { createTippingOrderDto }, me, market }) => {
    const { documents } = market;
    const { tipId, source, total, paymentType, paymentMethodId } = createTippingOrderDto;
    const tipper = requireUser(me);
    const liveStreamId = source.type === 'liveStream' ? source.liveStreamId : '';
    const show = `liveStreams/${liveStreamId}`;
    if (!isId(liveStreamId) || !isId(tipId) || !documents.has(`${show}/tips/${tipId}`))
      refuse('NOT_FOUND', 'This tip jar does not exist.');
    const recipientId = sellerOfShow(documents, show);
    if (recipientId === tipper.uid) refuse('PERMISSION_DENIED', 'You can not tip yourself.');
    requireWelcome(documents, recipientId, tipper);
    requireAdmission(documents, liveStreamId, tipper);
    requireUnfinished(findShow(documents, liveStreamId));
    if (!isTipAmount(total))
      refuse(
        'INVALID_ARGUMENT',
        `A tip is a whole number of dollars from ${kTipRange.min} to ${kTipRange.max}.`,
        badRequest('total'),
      );
    checkPayment(documents, tipper, { paymentType, stripePaymentMethodId: paymentMethodId });

    const id = recordTip(documents, { tipperId: tipper.uid, recipientId, total, createdAt: Timestamp.now() });
    addShowComment(market, show, {
      type: 'tip',
      userId: tipper.uid,
      content: 'tipped',
      info: { tipAmount: total },
    });
    return { id };
  },
};
