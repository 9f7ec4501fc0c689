import { createContext, use } from 'react';
import { BehaviorSubject, NEVER, type Observable } from 'rxjs';
import { noop } from '@/domain/basics/noop';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

export type ChatGatewayStatus = 'idle' | 'connecting' | 'connected' | 'disconnected' | 'error';

export interface ChatGateway {
  status$: BehaviorSubject<ChatGatewayStatus>;
  /** Emits after each new connection and token. Earlier events may have been missed, and are never delivered again. */
  listening$: Observable<void>;
  /** The listener stays across reconnections, until the returned function is called. */
  addEventListener(event: string, listener: (payload: unknown) => void, tag?: string): () => void;
  /** Requests a fresh ID token, which triggers the new connection when it arrives. */
  reconnect(): void;
}

/** Outside the provider nothing connects, and nothing arrives. */
export const ChatGatewayContext = createContext<ChatGateway>({
  status$: new BehaviorSubject<ChatGatewayStatus>('idle'),
  listening$: NEVER,
  addEventListener: () => noop,
  reconnect: noop,
});

export const useChatGatewayContext = () => use(ChatGatewayContext);

export const useChatGatewayConnectionStatus = () => useBehaviorSubject(useChatGatewayContext().status$)[0];
