import type { StyleProp, ViewStyle } from 'react-native';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import type { Timestamp } from '@/domain/basics/Timestamp';
import { formatShowStartTime } from '@/domain/dates/formatShowStartTime';
import { StartTimePill } from '@/flows/discovery/cards/StartTimePill';

interface DiscoveryShowEventBadgeProps {
  isLive: boolean;
  startsAt?: Timestamp;
  style?: StyleProp<ViewStyle>;
}

export const DiscoveryShowEventBadge = ({ isLive, startsAt, style }: DiscoveryShowEventBadgeProps) => {
  if (isLive) return <LiveShowBadge style={style}>HAPPENING</LiveShowBadge>;
  const start = startsAt?.toDate();
  const text = start && start.getTime() > Date.now() && formatShowStartTime(start);
  return text ? <StartTimePill style={style}>{text}</StartTimePill> : null;
};
