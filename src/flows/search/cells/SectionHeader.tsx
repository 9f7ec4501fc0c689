/*
 * Shows a section's title as a small grey heading, with more space above it than below.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface SectionHeaderProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

export const SectionHeader = ({ title, style }: SectionHeaderProps) => {
  // The caller's style comes after the default margins in the array, so it can override them, for
  // example to drop the top margin of a first section.
  const { rpx } = useResponsiveContext();
  return (
    <View style={[{ marginTop: rpx(15), marginBottom: rpx(9) }, style]}>
      <Typography.Text
        role="heading"
        semiBold
        size={rpx(10)}
        lineHeight={rpx(22)}
        color={Colors.Gray7}
        marginHorizontal={rpx(10)}
      >
        {title}
      </Typography.Text>
    </View>
  );
};
