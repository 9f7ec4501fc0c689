import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface BadgeViewProps {
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A white pill over a product's picture. */
export const BadgeView = ({ text, style, textStyle }: BadgeViewProps) => {
  const { rpx } = useResponsiveContext();
  const pill = { height: rpx(16), borderRadius: rpx(8), paddingHorizontal: rpx(6) };
  return (
    <View style={[styles.pill, pill, style]}>
      <Typography.Text
        semiBold
        size={rpx(10)}
        lineHeight={rpx(16)}
        color="rgba(38,38,38,1)"
        style={textStyle}
      >
        {text}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
});
