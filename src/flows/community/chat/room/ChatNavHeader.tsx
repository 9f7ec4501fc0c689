/*
 * Draws the top bar of a chat room: the other user's name, a pill that also holds the loading
 * spinner, round buttons at the edges, and the children below. The name comes from the room's
 * context, so the bar can only be rendered inside a room. What the buttons do and whether the
 * spinner shows is decided by the props.
 */
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackIcon, EllipsisIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { chatColors } from '@/flows/community/chat/chatColors';
import { useChatContext } from './ChatContext';

interface RoundButtonProps extends PropsWithChildren {
  label: string;
  /**
   * Also used as the name of a style property: 'left' becomes `left: 0`, which pins the button to
   * that edge.
   */
  side: 'left' | 'right';
  /**
   * Called without the press event, so a handler with optional parameters can't take the event for
   * an argument.
   */
  onPress: () => void;
}

/**
 * The area that reacts to a press is larger than the visible disc: 50 wide and as high as the row,
 * around a disc of 22.
 */
const RoundButton = ({ label, side, onPress, children }: RoundButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      onPress={() => onPress()}
      style={[styles.center, styles.button, { [side]: 0, width: rpx(50) }]}
    >
      <View style={[styles.center, styles.disc, { width: rpx(22), height: rpx(22) }]}>{children}</View>
    </TouchableOpacity>
  );
};

interface ChatNavHeaderProps extends PropsWithChildren {
  /** Whether the room's messages are being loaded. */
  isLoading: boolean;
  backButton?: boolean;
  onBackPress: () => void;
  onSettingsPress: () => void;
}

export const ChatNavHeader = ({
  isLoading,
  backButton,
  onBackPress,
  onSettingsPress,
  children,
}: ChatNavHeaderProps) => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const { targetUser } = useChatContext();
  // The top padding is the safe area's inset on a page, but a fixed 10 in a sheet. The row's side
  // padding of 50 equals a button's width, so a long name is cut off before it runs under a
  // button, and the title stays centred when there is no back button.
  return (
    <View style={{ backgroundColor: Colors.Black, paddingTop: useIsInBottomSheet() ? rpx(10) : top }}>
      <View style={[styles.center, { height: rpx(50), paddingHorizontal: rpx(50), gap: rpx(2) }]}>
        <Typography.Text role="heading" bold lineHeight={rpx(18)} numberOfLines={1}>
          {targetUser.name}
        </Typography.Text>
        <View style={[styles.center, styles.pill, { borderRadius: rpx(14), paddingHorizontal: rpx(8) }]}>
          <Typography.Text semiBold size={rpx(10)} lineHeight={rpx(16)} color={Colors.Gray5}>
            Private
          </Typography.Text>
          {isLoading && (
            <ActivityIndicator
              color={Colors.Gray5}
              style={[styles.spinner, { width: rpx(14), height: rpx(14) }]}
            />
          )}
        </View>
        {backButton && (
          <RoundButton label="Back" side="left" onPress={onBackPress}>
            <BackIcon size={rpx(16)} fill={Colors.Gray1} />
          </RoundButton>
        )}
        <RoundButton label="More" side="right" onPress={onSettingsPress}>
          <EllipsisIcon size={rpx(16)} />
        </RoundButton>
      </View>
      {children}
    </View>
  );
};

/**
 * The disc's radius is far more than half its size, which makes it a circle. Scaling the spinner
 * changes only how it is painted, not the space it takes in the pill.
 */
const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  button: { position: 'absolute', top: 0, bottom: 0 },
  disc: { borderRadius: 1000, backgroundColor: Colors.White },
  pill: { flexDirection: 'row', gap: 2, backgroundColor: chatColors.bubble },
  spinner: { transform: [{ scale: 0.6 }] },
});
