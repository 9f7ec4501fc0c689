import { StyleSheet, TouchableOpacity } from 'react-native';
import { LinearGradientBorder } from '@/components/buttons/LinearGradientBorder';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { Typography } from '@/components/look/Typography';

const SeeMoreButton = () => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  return (
    <LinearGradientBorder
      borderRadius={rpx(16)}
      insideBackgroundColor={isDarkMode ? '#333' : '#fff'}
      linerGradientColors={isDarkMode ? ['#595959', '#333'] : ['#E8E8E8', '#D9D9D9']}
      style={[styles.centre, { width: rpx(93), height: rpx(93) }, !isDarkMode && Shadow1Style]}
    >
      <Typography.Text
        semiBold
        align="center"
        textTransform="uppercase"
        size={rpx(10)}
        lineHeight={rpx(14)}
        color={(theme) => (isDarkMode ? 'rgba(255, 255, 255, 0.7)' : theme.colors.primaryDarkColor)}
      >
        {'See\nMore'}
      </Typography.Text>
    </LinearGradientBorder>
  );
};

interface SeeMoreItemProps {
  /** Size of the product tiles before it. */
  size: number;
  onPress: () => void;
}

export const SeeMoreItem = ({ size, onPress }: SeeMoreItemProps) => (
  <TouchableOpacity
    accessibilityRole="link"
    aria-label="See more"
    onPress={onPress}
    style={[styles.centre, { width: size, height: size }]}
  >
    <SeeMoreButton />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ centre: { alignItems: 'center', justifyContent: 'center' } });
