import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import {
  kAnyVideoTitleDefaultFontSize,
  kAnyVideoTitleDefaultLineHeight,
  kAnyVideoTitleDefaultNumberOfLines,
} from './anyVideoCardMetrics';

export interface AnyVideoTitleStyles {
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

export const AnyVideoTitle = ({
  title,
  style,
  containerStyle,
  textStyle,
  numberOfLines = kAnyVideoTitleDefaultNumberOfLines,
}: AnyVideoTitleStyles & { title?: string }) => {
  const { rpx } = useResponsiveContext();
  if (!title) return null;
  return (
    <View style={[style, containerStyle]}>
      <Typography.Text
        size={rpx(kAnyVideoTitleDefaultFontSize)}
        lineHeight={rpx(kAnyVideoTitleDefaultLineHeight)}
        numberOfLines={numberOfLines}
        style={textStyle}
      >
        {title}
      </Typography.Text>
    </View>
  );
};
