import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { Subject } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { ShowComment } from '@/domain/show/ShowComment';

/** Which comment the menu is about. */
export interface ActionMenuProps {
  show: CurrentShow;
  comment: ShowComment & { id: string };
  /** The show's seller. */
  storeSellerId: string | undefined;
  storeName?: string;
}

interface ActionMenu {
  /** Opacity of the whole menu, from 0 to 1. */
  opacity: SharedValue<number>;
  /** Emits the id of each comment that the signed-in user upvotes. */
  upvoted$: Subject<string>;
  showActionMenu(request: ActionMenuProps): void;
  /** Calls `then` once the menu has faded out. If `animated` is false, `then` is ignored. */
  dismissActionMenu(animated?: boolean, then?: () => void): void;
}

/** Undefined where comments have no menu. */
export const ActionMenuContext = createContext<ActionMenu | undefined>(undefined);

/** For components inside the menu. */
export const useActionMenu = () => {
  const menu = use(ActionMenuContext);
  if (!menu) throw new Error('A comment menu needs an ActionMenuProvider above it.');
  return menu;
};
