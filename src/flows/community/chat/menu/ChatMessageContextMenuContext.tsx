import { createContext, type PropsWithChildren, use, useMemo } from 'react';
import type { LayoutRectangle } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import type { MenuAlignment } from './menuGeometry';
import type { ChatMenuItem } from './menuItems';

interface MenuPresentation {
  message: ChatMessage;
  alignment: MenuAlignment;
  /** Position and size of the pressed message in the window. */
  targetCoords: LayoutRectangle;
  menuItems: ChatMenuItem[];
}

interface MessageMenu {
  presentation$: BehaviorSubject<MenuPresentation | undefined>;
  /** Position and size of the message list within the room; undefined until it has been laid out. */
  boundary?: LayoutRectangle;
}

const ChatMessageContextMenuContext = createContext<MessageMenu | undefined>(undefined);

export const ChatMessageContextMenuContextProvider = ({
  boundary,
  children,
}: PropsWithChildren<Pick<MessageMenu, 'boundary'>>) => {
  const presentation$ = useStableRef(() => new BehaviorSubject<MenuPresentation | undefined>(undefined));
  return (
    <ChatMessageContextMenuContext
      value={useMemo(() => ({ presentation$, boundary }), [presentation$, boundary])}
    >
      {children}
    </ChatMessageContextMenuContext>
  );
};

/** Only for components inside a chat room: there is no provider elsewhere. */
export const useChatMessageContextMenuContext = () => use(ChatMessageContextMenuContext) as MessageMenu;

export const usePresentChatMessageContextMenu = () => {
  const { presentation$ } = useChatMessageContextMenuContext();
  return {
    presentMenu: (presentation: MenuPresentation) => presentation$.next(presentation),
    dismissMenu: () => presentation$.next(undefined),
  };
};

/** Wraps the part of the room that the menu covers, to hide it from screen readers while the menu is open. */
export const AriaHiddenUnderContextMenu = ({ children }: PropsWithChildren) => {
  const [presentation] = useBehaviorSubject(useChatMessageContextMenuContext().presentation$);
  return <AriaHiddenWhenCovered isCovered={presentation !== undefined}>{children}</AriaHiddenWhenCovered>;
};
