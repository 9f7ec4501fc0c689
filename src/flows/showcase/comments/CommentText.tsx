import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

interface CommentTextProps extends TypographyProps {
  type?: 'label' | 'strong' | 'message';
}

const colors = { label: Colors.LightTransparent, strong: Colors.White, message: '#DEDEDE' };

/** Small text with a shadow, readable on any video. */
export const CommentText = ({ type, color, style, ...text }: CommentTextProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      size={rpx(11)}
      lineHeight={rpx(14)}
      semiBold
      bold={type === 'strong'}
      color={color ?? colors[type ?? 'strong']}
      style={[styles.shadow, style]}
      {...text}
    />
  );
};

const styles = StyleSheet.create({
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 3,
  },
});
