import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BlurBadge } from '@/components/badges/BlurBadge';
import { EventBadge } from '@/components/badges/EventBadge';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { PracticeModeBadge } from '@/components/badges/PracticeModeBadge';
import { PromotionBadge } from '@/components/badges/PromotionBadge';
import { ShortUpcomingShowBadge } from '@/components/badges/ShortUpcomingShowBadge';
import { UpcomingShowBadge } from '@/components/badges/UpcomingShowBadge';
import { assertNever } from '@/domain/basics/assertNever';
import type { DateForm } from '@/domain/dates/formatDateTime';
import { ShowPermission } from '@/domain/enums/shows';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

export interface ShowBadgeProps {
  show: CurrentShow;
  style?: StyleProp<ViewStyle>;
  /** Adds the store's picture to the badge of a live show. */
  showAvatar?: boolean;
  animatedLiveBadge?: boolean;
  isInLargeContainer?: boolean;
  upcomingShowForm?: DateForm;
  upcomingShowStyle?: StyleProp<ViewStyle>;
}
/** Sets of props to spread into a `ShowBadge`. */
export const ShowBadgeProps = { largerTextProps: { isInLargeContainer: true } } as const;

const LARGE_TEXT = 16;

/** The badge on a show's card: the kind of show and, for an upcoming one, when it starts. */
export const ShowBadge = memo(
  ({
    show,
    style,
    showAvatar,
    animatedLiveBadge,
    isInLargeContainer,
    upcomingShowForm,
    upcomingShowStyle,
  }: ShowBadgeProps) => {
    const live = (
      <LiveShowBadge
        style={style}
        avatar={showAvatar ? showInfo(show).store.avatar : undefined}
        shadowStyle={animatedLiveBadge ? 'animated' : 'none'}
      />
    );
    switch (show.type) {
      case 'event':
        return <EventBadge style={style} />;
      case 'upcomingShow': {
        if (show.upcomingShow.liveStreamId) return live;
        const startedAt = showInfo(show).relevantDate;
        if (!startedAt) return null;
        const look = { startedAt, form: upcomingShowForm, style: [style, upcomingShowStyle] };
        return isInLargeContainer ? (
          <UpcomingShowBadge {...look} fontSize={LARGE_TEXT} />
        ) : (
          <ShortUpcomingShowBadge {...look} />
        );
      }
      case 'liveShow': {
        const { primary, permission } = show.liveStream;
        if (!primary?.status?.initialized) return <BlurBadge title="Green Room" />;
        if (permission === ShowPermission.None) return <PracticeModeBadge style={style} />;
        return showInfo(show).isActive ? live : null;
      }
      case 'promotion':
        return <PromotionBadge style={style} />;
      case 'seller':
        return <PromotionBadge style={style} title="REEL" />;
      case 'replay':
        return <PromotionBadge style={style} title="REPLAY" />;
      default:
        return assertNever(show);
    }
  },
);
