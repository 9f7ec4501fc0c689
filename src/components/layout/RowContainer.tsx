import type { ReactNode, Ref } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';
import { Typography } from '@/components/look/Typography';
import { useIsDarkMode } from './useIsDarkMode';
import { useResponsiveContext } from './useResponsiveContext';

export interface RowContainerProps extends Pick<ViewProps, 'style'> {
  titleText?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  ref?: Ref<View>;
  children?: ReactNode;
}

/** One section of a detail page. */
export const RowContainer = ({ titleText, titleStyle, style, ref, children }: RowContainerProps) => {
  const { rpx } = useResponsiveContext();
  const backgroundColor = useIsDarkMode() ? '#181818' : '#fff';
  return (
    <View
      ref={ref}
      style={[{ backgroundColor, paddingHorizontal: rpx(15), paddingVertical: rpx(14) }, style]}
    >
      {titleText != null && (
        <Typography.Title level={5} mb={rpx(10)} style={titleStyle}>
          {titleText}
        </Typography.Title>
      )}
      {children}
    </View>
  );
};
