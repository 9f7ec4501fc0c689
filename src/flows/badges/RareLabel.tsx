import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface RareLabelProps {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const RareLabel = ({ style, textStyle }: RareLabelProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.pill, style]}>
      <Typography.Text
        bold
        size={rpx(11)}
        lineHeight={rpx(15)}
        letterSpacing={0.6}
        align="center"
        color={Colors.Purple}
        style={textStyle}
      >
        RARE
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 20, justifyContent: 'center' },
});
