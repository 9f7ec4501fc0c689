import { StyleSheet, TouchableOpacity } from 'react-native';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useLeaveScreen } from '@/components/buttons/useLeaveScreen';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';

export const OutlinedButton = ({ style, ...button }: ButtonProps) => (
  <Button
    {...button}
    backgroundColor={Colors.White}
    textStyle={styles.accent}
    style={[styles.outline, style]}
  />
);

export const SeeMore = ({ onPress }: { onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onPress} style={styles.atTheEnd}>
      <Typography.Text semiBold size={rpx(12)} style={styles.accent}>
        See More
      </Typography.Text>
    </TouchableOpacity>
  );
};

/** The bar under a page: "Cancel" goes back, and the button beside it does what the page is for. */
export const ConfirmBar = (confirm: Pick<ButtonProps, 'title' | 'disabled' | 'onPress'>) => {
  const { rpx } = useResponsiveContext();
  return (
    <PanelBottomView style={[styles.bar, { gap: rpx(10), paddingHorizontal: rpx(16) }]}>
      <OutlinedButton title="Cancel" onPress={useLeaveScreen()} style={styles.half} />
      <Button {...confirm} backgroundColor={Colors.Purple} style={styles.half} />
    </PanelBottomView>
  );
};

const styles = StyleSheet.create({
  accent: { color: Colors.Purple },
  outline: { borderWidth: 1.5, borderColor: Colors.Purple },
  atTheEnd: { alignSelf: 'flex-end' },
  bar: { flexDirection: 'row', borderTopWidth: 1, borderColor: Colors.Gray6 },
  half: { flex: 1 },
});
