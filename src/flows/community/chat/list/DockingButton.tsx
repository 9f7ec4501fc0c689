import { StyleSheet, TouchableOpacity } from 'react-native';
import { BackToBottomIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { chatColors } from '@/flows/community/chat/chatColors';

/** The button that scrolls back to the newest message. */
export const DockingButton = ({ newMsgCount, onPress }: { newMsgCount: number; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[
        styles.pill,
        { right: rpx(15), bottom: rpx(15), gap: rpx(6), paddingHorizontal: rpx(12), height: rpx(30) },
      ]}
    >
      <BackToBottomIcon size={rpx(10)} />
      <Typography.Text semiBold size={rpx(11)} color={Colors.Lime}>
        {newMsgCount > 0 ? `${newMsgCount} new messages` : 'Back to bottom'}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 1000,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: chatColors.line,
    backgroundColor: Colors.Black,
  },
});
