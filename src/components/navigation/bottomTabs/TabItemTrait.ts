import type { ComponentType, ReactNode } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, StyleProp, ViewStyle } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';

export interface TabIconProps {
  color: string;
  active: boolean;
  scale?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
}

export interface TabRenderInfo {
  rpx: Rpx;
  /** Positions and sizes of the icon and of the whole button, once they are laid out. */
  iconLayout?: LayoutRectangle;
  itemLayout?: LayoutRectangle;
}

/** How a main tab is displayed, in the tab bar of phone layouts and in the column of wide ones. */
export interface TabItemTrait {
  getTitle: (focused: boolean) => string | undefined;
  getIconComponent: () => ComponentType<TabIconProps>;
  /** Drawn inside the button, over the icon. */
  render?: (focused: boolean, info: TabRenderInfo) => ReactNode;
  renderBadge?: (props: { style?: StyleProp<ViewStyle> }) => ReactNode;
}
