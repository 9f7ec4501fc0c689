import type { WatchedShow } from '@/appComponents/AppContext';
import type { RootNavigation } from '@/components/navigation/routes';
import type { OpenRoutes } from '@/domain/basics/currentRouteFromState';
import type { PayloadOf, PushMessage, PushType } from '@/domain/push/PushMessage';
import type { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import type { useServiceFactory } from '@/services/registry/useServiceFactory';

/** The app's current state and services, as far as the handlers of push messages need them. */
export interface PushScene {
  navigation: RootNavigation;
  navigationState: OpenRoutes | undefined;
  serviceFactory: ReturnType<typeof useServiceFactory>;
  chat: ReturnType<typeof useGlobalChatContext>;
  currentShow: WatchedShow | undefined;
  openProfile(whom: { uid: string }): Promise<void>;
}

export interface Arrival<Type extends PushType> {
  notification: NonNullable<PushMessage['notification']>;
  payload: PayloadOf<Type>;
  /** Call it at the moment of use: a card may be pressed long after its message has arrived. */
  scene(): PushScene;
  /** Opens what the message is about, see `notificationOpenerMap`, and logs the press to analytics. */
  defaultOpen(): void;
}

/** "*" handles every kind without a handler of its own. */
export type HandlersMap = { [Type in PushType]?: (arrival: Arrival<Type>) => unknown } & {
  '*': (arrival: Arrival<PushType>) => unknown;
};
