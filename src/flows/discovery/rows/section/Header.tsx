import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { ChevronIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface HeaderProps {
  title: ReactNode;
  /** Opens the whole list, of which the row shows only a part. */
  onPress?: () => void;
}

/** The title line of a row. */
export const Header = ({ title, onPress }: HeaderProps) => {
  const { rpx } = useResponsiveContext();
  const line = [styles.line, { height: rpx(50), paddingHorizontal: rpx(10) }];
  const content =
    typeof title === 'string' ? (
      <Typography.Title
        role="heading"
        bold
        size={rpx(18)}
        lineHeight={rpx(22)}
        color="#fff"
        style={styles.title}
      >
        {title}
      </Typography.Title>
    ) : (
      title
    );
  if (!onPress) return <View style={line}>{content}</View>;
  const border = Math.max(1, rpx(1));
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={line}>
      {content}
      <GradientBorder
        colors={['rgba(255, 255, 255, 0.4)', 'rgba(255, 255, 255, 0.08)']}
        innerBgColor="rgba(80, 80, 80, 0.6)"
        borderWidth={border}
        borderRadius={rpx(15) - border}
        style={[styles.more, { width: rpx(30), height: rpx(30) }]}
      >
        <ChevronIcon size={rpx(18)} fill="#fff" />
      </GradientBorder>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  more: { alignItems: 'center', justifyContent: 'center' },
});
