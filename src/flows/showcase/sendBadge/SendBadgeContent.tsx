import { FlatList, View } from 'react-native';
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { StoreBadge } from '@/domain/badge/StoreBadge';
import { GradientButton } from '@/flows/showcase/commentMenu/GradientButton';
import { isWeb } from '@/services/environment';
import { SendBadgeCell } from './SendBadgeCell';

interface SendBadgeContentProps {
  contentWidth: number;
  badges: StoreBadge[];
  selectedBadgeId?: string;
  onBadgePress: (badge: StoreBadge) => void;
  onSendPress: () => void;
}

export const SendBadgeContent = ({
  contentWidth,
  badges,
  selectedBadgeId,
  onBadgePress,
  onSendPress,
}: SendBadgeContentProps) => {
  const { rpx } = useResponsiveContext();
  const [inset, gap] = [rpx(10), rpx(5)];
  const [width, height] = computeGridLayoutItemSize({
    gridWidth: contentWidth + gap,
    // The cut-off third badge shows that there are more.
    numberOfColumns: badges.length > 3 ? 2.5 : 3,
    gridPadding: inset,
    cellMargin: { top: 0, right: gap, bottom: 0, left: 0 },
    aspectRatio: 115 / 170,
  });
  return (
    <View style={{ alignItems: 'center', gap: rpx(20), paddingBottom: rpx(30) }}>
      <Typography.Text semiBold color="white" size={rpx(14)} lineHeight={rpx(20)}>
        Select a badge and send
      </Typography.Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={isWeb}
        data={badges}
        keyExtractor={({ id }) => id}
        style={{ flexGrow: 0, width: contentWidth }}
        contentContainerStyle={{ padding: inset, gap }}
        ListEmptyComponent={
          <Typography.Text color="white" opacity={0.6}>
            Your store has no approved badges yet.
          </Typography.Text>
        }
        renderItem={({ item }) => (
          <SendBadgeCell
            badge={item}
            isSelected={item.id === selectedBadgeId}
            badgeSize={Math.round((68 * width) / 115)}
            onPress={onBadgePress}
            style={{ width, height }}
          />
        )}
      />
      <GradientButton text="Send" onPress={onSendPress} style={{ width: rpx(115) }} />
    </View>
  );
};
