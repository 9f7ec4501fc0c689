import type { WatchedShow } from '@/appComponents/AppContext';
import type { RootNavigation } from '@/components/navigation/routes';
import type { OpenRoutes } from '@/domain/basics/currentRouteFromState';
import type { PayloadOf, PushMessage, PushType } from '@/domain/push/PushMessage';
import type { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import type { useServiceFactory } from '@/services/registry/useServiceFactory';

/** The app at one moment, as far as a message's handling depends on it. */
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
  /** Asked anew each time: a card is pressed long after its message came. */
  scene(): PushScene;
  /** Runs the opener of the message's kind, and counts the press. */
  defaultOpen(): void;
}

/** "*" serves every kind without a row of its own. */
export type HandlersMap = { [Type in PushType]?: (arrival: Arrival<Type>) => unknown } & {
  '*': (arrival: Arrival<PushType>) => unknown;
};
