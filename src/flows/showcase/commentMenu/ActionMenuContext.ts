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
  /** Of the whole menu. */
  opacity: SharedValue<number>;
  /** The comment that the signed-in user has just upvoted. */
  upvoted$: Subject<string>;
  showActionMenu(request: ActionMenuProps): void;
  /** `then` runs once the menu has faded out; without the fade it does not run. */
  dismissActionMenu(animated?: boolean, then?: () => void): void;
}

/** Empty where comments have no menu. */
export const ActionMenuContext = createContext<ActionMenu | undefined>(undefined);

/** For all that stands in the menu itself. */
export const useActionMenu = () => {
  const menu = use(ActionMenuContext);
  if (!menu) throw new Error('A comment menu needs an ActionMenuProvider above it.');
  return menu;
};
