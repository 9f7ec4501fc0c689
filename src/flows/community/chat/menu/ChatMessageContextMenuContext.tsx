import { createContext, type PropsWithChildren, use, useMemo } from 'react';
import type { LayoutRectangle } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { Beneath } from '@/components/modals/Beneath';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import type { MenuAlignment } from './menuGeometry';
import type { ChatMenuItem } from './menuItems';

interface MenuPresentation {
  message: ChatMessage;
  alignment: MenuAlignment;
  /** The pressed bubble's place in the window. */
  targetCoords: LayoutRectangle;
  menuItems: ChatMenuItem[];
}

interface MessageMenu {
  presentation$: BehaviorSubject<MenuPresentation | undefined>;
  /** The message list's place in the room, once it has been laid out. */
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

/** Only what stands in a room may ask. */
export const useChatMessageContextMenuContext = () => use(ChatMessageContextMenuContext) as MessageMenu;

export const usePresentChatMessageContextMenu = () => {
  const { presentation$ } = useChatMessageContextMenuContext();
  return {
    presentMenu: (presentation: MenuPresentation) => presentation$.next(presentation),
    dismissMenu: () => presentation$.next(undefined),
  };
};

/** What the menu covers. */
export const BeneathContextMenu = ({ children }: PropsWithChildren) => {
  const [presentation] = useBehaviorSubject(useChatMessageContextMenuContext().presentation$);
  return <Beneath isCovered={presentation !== undefined}>{children}</Beneath>;
};
