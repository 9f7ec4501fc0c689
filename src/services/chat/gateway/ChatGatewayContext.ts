import { createContext, use } from 'react';
import { BehaviorSubject, NEVER, type Observable } from 'rxjs';
import { noop } from '@/domain/basics/noop';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

export type ChatGatewayStatus = 'idle' | 'connecting' | 'connected' | 'disconnected' | 'error';

export interface ChatGateway {
  status$: BehaviorSubject<ChatGatewayStatus>;
  /** Each time the gateway begins to bring the user's events. It never brings those of before. */
  listening$: Observable<void>;
  /** The listener stays through every connection, until the returned function is called. */
  addEventListener(event: string, listener: (payload: unknown) => void, tag?: string): () => void;
  /** Asks for a fresh ID token, whose arrival connects anew. */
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
