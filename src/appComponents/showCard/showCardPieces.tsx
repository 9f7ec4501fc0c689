import { memo, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { TEXT_LINES, useShowCardMetrics } from './useShowCardMetrics';

type CardTextProps = PropsWithChildren<{ style?: StyleProp<TextStyle> }>;

export const BelowCardText = ({ style, children }: CardTextProps) => {
  const { rpx } = useResponsiveContext();
  const { lineHeight, verticalPadding, textContentHeight } = useShowCardMetrics();
  return (
    <Typography.Label
      bold
      numberOfLines={TEXT_LINES}
      size={rpx(10)}
      lineHeight={lineHeight}
      marginVertical={verticalPadding}
      marginHorizontal={rpx(5)}
      style={[styles.clipped, { height: textContentHeight }, style]}
    >
      {children}
    </Typography.Label>
  );
};

export const BelowBadgeText = ({ style, children }: CardTextProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Label
      bold
      numberOfLines={TEXT_LINES}
      size={rpx(12)}
      lineHeight={rpx(15)}
      color="white"
      style={[styles.clipped, style]}
    >
      {children}
    </Typography.Label>
  );
};

/** Holds a badge in the upper left corner of a card. */
export const BadgeContainer = memo(({ children }: PropsWithChildren) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ marginTop: rpx(7), marginHorizontal: rpx(7), marginBottom: rpx(5) }}>{children}</View>
  );
});

/** Holds a card's buttons in the lower right corner. */
export const ActionsContainer = memo(({ children }: PropsWithChildren) => {
  const { rpx } = useResponsiveContext();
  return <View style={[styles.actions, { right: rpx(5), bottom: rpx(5) }]}>{children}</View>;
});

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  actions: { position: 'absolute' },
});
