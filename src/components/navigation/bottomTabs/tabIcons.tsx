import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { TabIconProps } from './TabItemTrait';

/** Creates an icon. Its width and height in design units are also the coordinate system of its shapes. */
const tabIcon =
  (width: number, height: number, shapes: (color: string) => ReactNode) =>
  ({ color, scale = 1, onLayout }: TabIconProps) => {
    const { rpx } = useResponsiveContext();
    return (
      <View onLayout={onLayout}>
        <Svg
          width={rpx(width) * scale}
          height={rpx(height) * scale}
          // A little margin: at fractional pixel positions the icon's edges would be cut off.
          viewBox={`-0.5 -0.5 ${width + 1} ${height + 1}`}
          fill="none"
        >
          {shapes(color)}
        </Svg>
      </View>
    );
  };

export const FeedIcon = tabIcon(19, 20, (color) => (
  <Path
    fill={color}
    fillRule="evenodd"
    d="M5.5 0h8A3.5 3.5 0 0 1 17 3.5v13a3.5 3.5 0 0 1-3.5 3.5h-8A3.5 3.5 0 0 1 2 16.5v-13A3.5 3.5 0 0 1 5.5 0Zm2.1 7v6a.8.8 0 0 0 1.2.7l5-3a.8.8 0 0 0 0-1.4l-5-3a.8.8 0 0 0-1.2.7Z"
  />
));

export const DiscoverIcon = tabIcon(23, 22, (color) => (
  <Path
    fill={color}
    stroke={color}
    strokeWidth={1.6}
    strokeLinejoin="round"
    d="M13.4 1.2 4.2 12.4h6L9.4 20.8l9.4-11.4h-6.2l.8-8.2Z"
  />
));

export const ShopIcon = tabIcon(16, 18, (color) => (
  <>
    <Path
      fill={color}
      opacity={0.9}
      d="M2.6 5.4h10.8c.6 0 1 .4 1.1 1l.9 8.9a2.4 2.4 0 0 1-2.4 2.7H3a2.4 2.4 0 0 1-2.4-2.7l.9-8.9c.1-.6.5-1 1.1-1Z"
    />
    <Path
      stroke={color}
      opacity={0.9}
      strokeWidth={1.6}
      strokeLinecap="round"
      d="M4.9 5.2V4a3.1 3.1 0 0 1 6.2 0v1.2"
    />
  </>
));

export const MessagesIcon = tabIcon(19, 20, (color) => (
  <Path
    fill={color}
    fillRule="evenodd"
    d="M3.4 1h12.2A3.4 3.4 0 0 1 19 4.4v8.2a3.4 3.4 0 0 1-3.4 3.4H9.4l-4 3.4A.8.8 0 0 1 4 18.8V16h-.6A3.4 3.4 0 0 1 0 12.6V4.4A3.4 3.4 0 0 1 3.4 1Zm1.4 4.7a.9.9 0 0 0 0 1.8h9.4a.9.9 0 0 0 0-1.8H4.8Zm0 4a.9.9 0 0 0 0 1.8h5.4a.9.9 0 0 0 0-1.8H4.8Z"
  />
));
