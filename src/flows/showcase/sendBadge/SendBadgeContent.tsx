import { FlatList, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { StoreBadge } from '@/domain/badge/StoreBadge';
import { isWeb } from '@/services/environment';
import { SendBadgeCell } from './SendBadgeCell';

interface SendBadgeContentProps {
  badges: StoreBadge[];
  selectedBadgeId?: string;
  onBadgePress: (badge: StoreBadge) => void;
  onSendPress: () => void;
}

export const SendBadgeContent = ({
  badges,
  selectedBadgeId,
  onBadgePress,
  onSendPress,
}: SendBadgeContentProps) => {
  const { rpx } = useResponsiveContext();
  const [inset, gap] = [rpx(10), rpx(5)];
  const [width, height] = computeGridLayoutItemSize({
    gridWidth: (useParentLayout()?.width ?? 0) + gap,
    // The cut edge of a third one shows that there are more.
    numberOfColumns: badges.length > 3 ? 2.5 : 3,
    gridPadding: inset,
    cellMargin: { top: 0, right: gap, bottom: 0, left: 0 },
    aspectRatio: 115 / 170,
  });
  return (
    <View style={{ flex: 1, justifyContent: 'space-between' }}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={isWeb}
        data={badges}
        keyExtractor={({ id }) => id}
        style={{ flexGrow: 0 }}
        contentContainerStyle={{ padding: inset, gap }}
        ListEmptyComponent={
          <Typography.Text opacity={0.6}>Your store has no approved badges yet.</Typography.Text>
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
      <PanelBottomView>
        <Button title="Send" onPress={onSendPress} />
      </PanelBottomView>
    </View>
  );
};
