import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { Input } from '@/components/forms/Input';
import { SelectionMark } from '@/components/forms/SelectionMark';
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { PreviewCellText } from './PreviewCellText';

interface PurchasePreviewSendAsGiftCellProps {
  /** Missing if the purchase isn't a gift; an empty string for a gift without a message. */
  sendAsGiftMessage: string | undefined;
  onToggle: () => void;
  onMessageChange: (message: string) => void;
  style?: StyleProp<ViewStyle>;
}

const label = 'Send as a gift';

/** Lets the buyer have a purchase packed as a gift. */
export const PurchasePreviewSendAsGiftCell = ({
  sendAsGiftMessage,
  onToggle,
  onMessageChange,
  style,
}: PurchasePreviewSendAsGiftCellProps) => {
  const { rpx } = useResponsiveContext();
  const [isOn, setIsOn] = useState(sendAsGiftMessage !== undefined);
  const toggle = () => {
    setIsOn(!isOn);
    onToggle();
  };
  return (
    <View style={[styles.box, { padding: rpx(14), gap: rpx(12), borderRadius: rpx(10) }, style]}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-label={label}
        aria-checked={isOn}
        hitSlop={10}
        onPress={toggle}
        style={[styles.row, { gap: rpx(10) }]}
      >
        <SelectionMark isSelected={isOn} />
        <GiftBoxIcon size={rpx(22)} />
        <PreviewCellText>{label}</PreviewCellText>
      </TouchableOpacity>
      {isOn && (
        <RoundedPreviewCell
          accessory={null}
          noGradientBorder
          WrapperView={View}
          contentContainerStyle={styles.message}
        >
          <Input
            multiline
            variant="noBackground"
            value={sendAsGiftMessage}
            onChangeText={onMessageChange}
            maxLength={50}
            placeholder="Leave a gift message here (Optional) "
          />
        </RoundedPreviewCell>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'center' },
  message: { paddingHorizontal: 0, paddingVertical: 0 },
});
