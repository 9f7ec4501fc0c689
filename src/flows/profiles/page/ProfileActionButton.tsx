import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ProfileActionButtonProps {
  type: 'primary' | 'secondary';
  title?: string;
  icon?: ReactNode;
  'aria-label'?: string;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
}

const looks = {
  primary: { text: Colors.Black, fill: Colors.Lime, edge: ['#F6FFC2', '#C3DB45'] },
  secondary: { text: Colors.White, fill: Colors.Gray1, edge: ['#5C5C5C', '#333333'] },
} as const;

/** A pill-shaped button, or a round one if it has only an icon. */
export const ProfileActionButton = ({
  type,
  title,
  icon,
  'aria-label': label = title,
  loading = false,
  style,
  buttonStyle,
  onPress,
}: ProfileActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { text, fill, edge } = looks[type];
  const height = rpx(34);
  const isCircle = icon !== undefined && title === undefined;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      aria-busy={loading}
      disabled={loading}
      hitSlop={5}
      onPress={onPress}
      style={style}
    >
      <GradientBorder colors={edge} innerBgColor={fill} borderRadius={height / 2}>
        <View
          style={[
            {
              height,
              minWidth: height,
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: isCircle || loading ? 'center' : 'flex-start',
              gap: rpx(6),
              paddingHorizontal: isCircle ? 0 : rpx(16),
            },
            buttonStyle,
          ]}
        >
          {loading ? (
            <ActivityIndicator size="small" color={text} />
          ) : (
            <>
              {icon}
              {title !== undefined && (
                <Typography.Text bold numberOfLines={1} adjustsFontSizeToFit color={text} size={rpx(13)}>
                  {title}
                </Typography.Text>
              )}
            </>
          )}
        </View>
      </GradientBorder>
    </TouchableOpacity>
  );
};
