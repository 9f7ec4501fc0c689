import { catchError, map, of } from 'rxjs';
import type { VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import type { MessagePurpose } from '@/domain/enums/videoMessages';
import { cloud } from '@/services/cloud';
import { collectionDataWithId } from '@/services/cloud/documentStreams';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { orderVideoMessageToInfo } from './orderVideoMessageToInfo';
import type { VideoMessageDocument } from './videoMessageQuery';

interface OrderVideoName {
  orderId: string;
  userIdFrom: string | undefined;
  userIdTo: string | undefined;
  type: MessagePurpose;
}

const messagesOf = ({ orderId, userIdFrom, userIdTo, type }: OrderVideoName) =>
  cloud
    .firestore()
    .collection<VideoMessageDocument>('messages')
    .where('type', '==', 'orderVideoMessage')
    .where('orderId', '==', orderId)
    .where('available', '==', true)
    .where('userIdFrom', '==', userIdFrom ?? '')
    .where('userIdTo', '==', userIdTo ?? '')
    .where('purpose', '==', type);

/** Reads from the server, never from the cache. */
export const findOrderVideoMessageId = async (name: OrderVideoName) =>
  (await messagesOf(name).get({ source: 'server' })).docs[0]?.id;

const message$ = (name: OrderVideoName) =>
  collectionDataWithId(messagesOf(name)).pipe(
    map(([message]) => (message ? orderVideoMessageToInfo(message) : null)),
    catchError((failure) => {
      onErrorIgnore(failure);
      return of(null);
    }),
  );

/**
 * An order's review or thank-you, for its sender and receiver, updated in real time. Null without any, undefined while
 * it loads.
 */
export const useWiredOrderVideoMessage = (name: OrderVideoName): VideoMessageInfo | null | undefined => {
  const { orderId, userIdFrom, userIdTo, type } = name;
  const uid = useCurrentUserId();
  return useLocalObservable(
    () => (uid && (uid === userIdFrom || uid === userIdTo) ? message$(name) : of(null)),
    [uid, orderId, userIdFrom, userIdTo, type],
  );
};
