/*
 * Shows a short text, such as a show's start time, in a dark pill that is only as wide as its
 * text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface StartTimePillProps {
  children: string;
  style?: StyleProp<ViewStyle>;
}

export const StartTimePill = ({ children, style }: StartTimePillProps) => {
  const { rpx } = useResponsiveContext();
  // The radius is half the height, which makes the ends semicircles. The caller's `style` is
  // applied after this and can override it.
  const pill = { height: rpx(16), borderRadius: rpx(8), paddingHorizontal: rpx(7) };
  return (
    <View style={[styles.pill, pill, style]}>
      <Typography.Text bold size={rpx(10)} lineHeight={rpx(12)} align="center" color="#f3f3f4">
        {children}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', justifyContent: 'center', backgroundColor: '#262626' },
});
