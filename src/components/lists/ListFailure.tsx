import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewProps } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ListFailureProps extends ViewProps {
  textStyle?: StyleProp<TextStyle>;
  onRetry?: () => void;
}

/** An error message with a retry button, for a list that could not be loaded. */
export const ListFailure = ({ textStyle, onRetry, style, ...container }: ListFailureProps) => {
  const { rpx } = useResponsiveContext();
  const text = { align: 'center', size: rpx(12), lineHeight: rpx(18) } as const;
  return (
    <View {...container} style={[{ margin: rpx(10), alignItems: 'center' }, style]}>
      <Typography.Text {...text} role="alert" color={Colors.Red} style={textStyle}>
        {'Oops! Something went wrong! \n'}
      </Typography.Text>
      <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onRetry}>
        <Typography.Text {...text} color={Colors.Blue}>
          Retry
        </Typography.Text>
      </TouchableOpacity>
    </View>
  );
};
