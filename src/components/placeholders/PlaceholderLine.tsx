import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PlaceholderShape } from './PlaceholderShape';

interface PlaceholderLineProps {
  /** In percent of the available width. */
  width?: number;
  /** Without the gap to the next line. */
  noMargin?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const PlaceholderLine = ({ width = 100, noMargin = false, style }: PlaceholderLineProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <PlaceholderShape
      style={[
        { width: `${width}%`, height: rpx(10), borderRadius: rpx(5), marginBottom: noMargin ? 0 : rpx(8) },
        style,
      ]}
    />
  );
};
