import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { chatColors } from '@/flows/community/chat/chatColors';
import { type DisplayMode, getChatMessageBorderRadiusStyles } from './bubbleShapes';

interface MediaRowProps extends PropsWithChildren {
  label: string;
  mode: DisplayMode;
}

/** A quoted picture or video: a small square, filled by the children, and a label beside it. */
export const MediaRow = ({ label, mode, children }: MediaRowProps) => {
  const { rpx } = useResponsiveContext();
  const spaces = { padding: rpx(4), paddingRight: rpx(8), gap: rpx(5) };
  return (
    <View style={[styles.row, spaces, getChatMessageBorderRadiusStyles(rpx(8), mode)]}>
      <View style={{ width: rpx(30), height: rpx(30), borderRadius: rpx(4), overflow: 'hidden' }}>
        {children}
      </View>
      <Typography.Text bold size={rpx(11)}>
        {label}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: chatColors.bubble },
});
