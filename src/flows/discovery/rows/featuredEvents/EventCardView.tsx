import { LinearGradient } from 'expo-linear-gradient';
import { memo, Suspense } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { FeaturedEvent } from '@/domain/show/FeaturedEvent';
import { DiscoveryShowEventBadge } from './DiscoveryShowEventBadge';
import { LockIcon } from './LockIcon';
import { useIsNeedTicket } from './useIsNeedTicket';

const TicketLock = ({ event }: { event: FeaturedEvent }) => {
  const { rpx } = useResponsiveContext();
  return useIsNeedTicket(event) && <LockIcon size={rpx(20)} fill={Colors.Lime} aria-label="Needs a ticket" />;
};

interface EventCardViewProps {
  event: FeaturedEvent;
  width: number;
  height: number;
  onPress: (event: FeaturedEvent) => void;
  style?: StyleProp<ViewStyle>;
}

export const EventCardView = memo(({ event, width, height, onPress, style }: EventCardViewProps) => {
  const { rpx } = useResponsiveContext();
  const edge = rpx(8);
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={event.name}
      activeOpacity={0.85}
      onPress={() => onPress(event)}
      style={[styles.card, { width, height }, style]}
    >
      <KesImage uri={event.backgroundURL} resizeTo={{ width, height }} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['#0000', '#000B']} style={styles.shade} />
      <Typography.Title
        bold
        numberOfLines={1}
        size={rpx(18)}
        lineHeight={rpx(22)}
        color="#fff"
        marginVertical={rpx(12)}
        marginHorizontal={rpx(14)}
      >
        {event.name}
      </Typography.Title>
      <View style={[styles.corner, { left: edge, top: edge }]}>
        <DiscoveryShowEventBadge isLive={event.isLive} startsAt={event.startedAfter} />
      </View>
      <View style={[styles.corner, { right: edge, top: edge }]}>
        <Suspense>
          <TicketLock event={event} />
        </Suspense>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: '#161616' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '45%' },
  corner: { position: 'absolute' },
});
