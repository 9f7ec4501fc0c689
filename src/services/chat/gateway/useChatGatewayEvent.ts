import { useEffect } from 'react';
import { type PrivateMessageEventData, SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeChatDebug } from '@/services/chat/chatDebug';
import { useChatGatewayContext } from './ChatGatewayContext';

const debug = makeChatDebug('gateway');

/** Throws if the payload of a new message isn't valid JSON. */
export const decodeChatGatewayEventData = (
  event: string,
  payload: unknown,
): PrivateMessageEventData | null =>
  event === SocketEvent.NewMsg && typeof payload === 'string' ? (JSON.parse(payload).data ?? null) : null;

/** Listens to a gateway event while the component is mounted. Malformed events are dropped. */
export const useChatGatewayEvent = (
  event: string,
  handler: (data: PrivateMessageEventData | null) => void,
  tag: string,
) => {
  const { addEventListener } = useChatGatewayContext();
  const receive = usePersistFn((payload: unknown) => {
    try {
      const data = decodeChatGatewayEventData(event, payload);
      debug('🔥 [%s] received event %s: %O', tag, event, data);
      handler(data);
    } catch (failure) {
      debug.error('❌ [%s] error decode event data: %s', tag, payload, failure);
    }
  });
  useEffect(() => addEventListener(event, receive, tag), [addEventListener, event, receive, tag]);
};
