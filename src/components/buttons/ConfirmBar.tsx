import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { Button, type ButtonProps } from './Button';
import { OutlinedButton } from './OutlinedButton';
import { useLeaveScreen } from './useLeaveScreen';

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
  bar: { flexDirection: 'row', borderTopWidth: 1, borderColor: Colors.Gray6 },
  half: { flex: 1 },
});
