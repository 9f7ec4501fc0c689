/*
 * Picks the badge for a show card: the live badge for a live show, a pill with the start time for
 * an upcoming one, and nothing for other shows.
 */
import { format } from 'date-fns/format';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { formatShowStartTime } from '@/domain/dates/formatShowStartTime';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { StartTimePill } from './StartTimePill';

interface DiscoveryShowBadgeProps {
  show: CurrentShow;
  liveShowLabel?: string;
  /** Leaves out the day, where a heading shows it already. */
  upcomingTimeDisplayType?: 'timeOnly';
  style?: StyleProp<ViewStyle>;
}

/** Marks a show as live, or shows when it starts. */
export const DiscoveryShowBadge = memo(
  ({ show, liveShowLabel, upcomingTimeDisplayType, style }: DiscoveryShowBadgeProps) => {
    if (show.type === 'liveShow') return <LiveShowBadge style={style}>{liveShowLabel}</LiveShowBadge>;
    // Converts the stored timestamp to a `Date`, which both formatters below take; it stays
    // undefined when the show has no start time.
    const startsAt = showInfo(show).upcoming?.startsAt?.toDate();
    if (show.type !== 'upcomingShow' || !startsAt) return null;
    const text =
      upcomingTimeDisplayType === 'timeOnly' ? format(startsAt, 'h:mm a') : formatShowStartTime(startsAt);
    // An empty text gives no badge at all, rather than an empty pill.
    return text ? <StartTimePill style={style}>{text}</StartTimePill> : null;
  },
);
