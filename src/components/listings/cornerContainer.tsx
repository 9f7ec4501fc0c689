import { View, type ViewProps } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Makes a place for a badge in one of the left corners of a picture. */
export const cornerContainer =
  (edge: 'top' | 'bottom') =>
  ({ style, ...view }: ViewProps) => {
    const inset = useResponsiveContext().rpx(5);
    return <View {...view} style={[{ position: 'absolute', left: inset, [edge]: inset }, style]} />;
  };
