import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { chatColors } from '@/flows/community/chat/chatColors';
import { type DisplayMode, getChatMessageBorderRadiusStyles } from './bubbleShapes';

export const BubbleText = (props: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return <Typography.Text semiBold size={rpx(11)} {...props} />;
};

interface TextBoxProps extends PropsWithChildren {
  mode: DisplayMode;
  style?: StyleProp<ViewStyle>;
}

/** A grey message bubble with text in it. */
export const TextBox = ({ mode, style, children }: TextBoxProps) => {
  const { rpx } = useResponsiveContext();
  const box = { backgroundColor: chatColors.bubble, paddingHorizontal: rpx(15), paddingVertical: rpx(10) };
  return <View style={[box, getChatMessageBorderRadiusStyles(rpx(8), mode), style]}>{children}</View>;
};
