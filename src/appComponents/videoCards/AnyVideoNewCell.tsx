import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface AnyVideoNewCellProps {
  title?: string;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** The cell that adds a video. */
export const AnyVideoNewCell = ({
  title,
  tintColor = '#CCFF00',
  style,
  titleStyle,
  onPress,
}: AnyVideoNewCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Center.Touchable
      accessibilityRole="button"
      aria-label={title ?? 'Add a video'}
      onPress={onPress}
      style={[{ backgroundColor: '#161616' }, style]}
    >
      <PlusIcon fill={tintColor} size={rpx(28)} />
      {title && (
        <Typography.Text semiBold size={rpx(10)} lineHeight={rpx(28)} color={tintColor} style={titleStyle}>
          {title}
        </Typography.Text>
      )}
    </Center.Touchable>
  );
};
