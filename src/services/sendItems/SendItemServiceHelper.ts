import type { Observable } from 'rxjs';
import type { CreateSendItemRequest } from '@/api/models/shows';
import type { LiveStreamSendItemApi } from '@/api/resources/LiveStreamSendItemApi';
import type { UpcomingShowSendItemApi } from '@/api/resources/UpcomingShowSendItemApi';
import { SendItemStatus } from '@/domain/enums/giveaways';
import type { SendItem } from '@/domain/sendItem/SendItem';
import type { ShowRef } from '@/domain/show/ShowRef';
import { collectionDataWithId, docDataWithIdOrNull } from '@/services/cloud';
import { addOnce } from '@/services/rest/addOnce';
import { changeOnce } from '@/services/rest/changeOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { liveStreamDoc, upcomingShowDoc } from '@/services/shows/showDocuments';

type SendItemShowRef = Extract<ShowRef, { type: 'liveShow' | 'upcomingShow' }>;

/** Only live and upcoming shows can have send items. */
export const isSendItemAvailableShowRef = (ref: ShowRef): ref is SendItemShowRef =>
  ref.type === 'liveShow' || ref.type === 'upcomingShow';

const sendItemsOf = (ref: SendItemShowRef) =>
  (ref.type === 'liveShow'
    ? liveStreamDoc(ref.liveStreamId)
    : upcomingShowDoc(ref.upcomingShowId)
  ).collection<SendItem>('sendItems');

/** Send items: products that a host offers to a single viewer. */
export class SendItemServiceHelper {
  constructor(
    private readonly liveStreamSendItems: LiveStreamSendItemApi,
    private readonly upcomingShowSendItems: UpcomingShowSendItemApi,
  ) {}

  async rejectSendItem(ref: SendItemShowRef, id: string) {
    await changeOnce(
      sendItemsOf(ref).doc(id),
      // An item that the host has canceled doesn't need to be rejected any more.
      ({ status }) => status === SendItemStatus.REJECTED || status === SendItemStatus.CANCELED,
      () =>
        ref.type === 'liveShow'
          ? this.liveStreamSendItems.liveStreamSendItemApiControllerRejectSendItem({
              liveStreamId: ref.liveStreamId,
              id,
              closeSendItemRequest: {},
            })
          : this.upcomingShowSendItems.upcomingShowSendItemApiControllerRejectSendItem({
              upcomingShowId: ref.upcomingShowId,
              id,
              upcomingShowCloseSendItemRequest: {},
            }),
    );
  }

  /** Offers something to one viewer of the signed-in host's show. */
  async createSendItem(liveStreamId: string, createSendItemRequest: CreateSendItemRequest) {
    const { listingId, variantId, to, price } = createSendItemRequest;
    const sameItems = sendItemsOf({ type: 'liveShow', liveStreamId })
      .where('fromUserId', '==', requireUserId())
      .where('toUserId', '==', to)
      .where('listingId', '==', listingId)
      .where('price', '==', price);
    await addOnce(
      JSON.stringify([liveStreamId, createSendItemRequest]),
      variantId ? sameItems.where('variantId', '==', variantId) : sameItems,
      () =>
        this.liveStreamSendItems.liveStreamSendItemApiControllerCreateSendItem({
          liveStreamId,
          createSendItemRequest,
        }),
    );
  }

  /** Null while there is no such item. */
  getSendItemById(ref: SendItemShowRef, id: string): Observable<SendItem | null> {
    return docDataWithIdOrNull(sendItemsOf(ref).doc(id));
  }

  /**
   * All items that wait for this user's response. With a limit, an item closed without a response could hide the next
   * one.
   */
  getReceivingItems(ref: SendItemShowRef, userId: string): Observable<SendItem[]> {
    return collectionDataWithId(
      sendItemsOf(ref).where('toUserId', '==', userId).where('status', '==', SendItemStatus.PROCESSING),
    );
  }
}
