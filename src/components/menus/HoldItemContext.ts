import { type ComponentType, createContext } from 'react';
import type { UserInterfaceStyle } from '@/components/layout/UserInterfaceIdiomProvider';
import type { MenuPlacement } from './placement';

export interface HoldItemMenuProps {
  /** Closes the menu. `then` runs once it has disappeared. */
  close: (then?: () => void) => void;
}

export type HoldItemBackgroundMode = 'transparent' | 'blur';

export interface OpenMenu {
  component: ComponentType<HoldItemMenuProps>;
  placement: MenuPlacement;
  backgroundMode: HoldItemBackgroundMode;
  /** The style of the item, which the menu can't inherit because it is rendered elsewhere. */
  userInterfaceStyle: UserInterfaceStyle;
  onDismiss?: () => void;
}

/** Opens a menu over the whole app. */
export const HoldItemContext = createContext<(menu: OpenMenu) => void>(() => {
  throw new Error('A menu needs a HoldItemProvider above it.');
});
