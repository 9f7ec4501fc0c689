import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

export const Tip = (props: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      semiBold
      color={Colors.Gray3}
      size={rpx(12)}
      lineHeight={rpx(21)}
      letterSpacing={rpx(-0.28)}
      {...props}
    />
  );
};

/** A bullet point in a list of explanations. */
export const TipItem = ({ children }: { children: string }) => {
  const { rpx } = useResponsiveContext();
  const dot = {
    width: rpx(4),
    height: rpx(4),
    borderRadius: rpx(2),
    marginTop: rpx(8.5),
    marginRight: rpx(8),
  };
  return (
    <View style={styles.row}>
      <View style={[styles.dot, dot]} />
      <Tip style={styles.text}>{children}</Tip>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { backgroundColor: Colors.Gray3 },
  text: { flex: 1 },
});
