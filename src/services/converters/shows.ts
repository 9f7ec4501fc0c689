import type {
  LiveStreamItem,
  LiveStreamUser as LiveStreamUserItem,
  ShowEventItem,
  UpcomingShowItem,
} from '@/api/models/records';
import { ShippingMode } from '@/domain/enums/shows';
import type { LiveStream, LiveStreamUser } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { profileItemToProfile } from './profiles';
import { timestampFromDate } from './timestampFromDate';

// API responses have the same fields as the documents, but dates, profiles and nested records need converting.

const toLiveStreamUser = (user: LiveStreamUserItem): LiveStreamUser => ({
  ...user,
  profile: profileItemToProfile(user.profile),
  lastConnect: timestampFromDate(user.lastConnect),
});

export const apiServerUpcomingShowToUpcomingShow = (show: UpcomingShowItem) =>
  ({
    ...show,
    user: profileItemToProfile(show.user),
    createdAt: timestampFromDate(show.createdAt),
    updatedAt: timestampFromDate(show.updatedAt),
    startsAt: timestampFromDate(show.startsAt),
  }) as UpcomingShow;

export const apiServerLiveStreamToLiveStream = (stream: LiveStreamItem) =>
  ({
    ...stream,
    primary: toLiveStreamUser(stream.primary),
    secondary: stream.secondary && toLiveStreamUser(stream.secondary),
    upcomingShow: stream.upcomingShow && apiServerUpcomingShowToUpcomingShow(stream.upcomingShow),
    // Unknown modes count as pickup, too.
    shippingMode: stream.shippingMode?.map((mode) =>
      mode === ShippingMode.Shipping ? ShippingMode.Shipping : ShippingMode.Pickup,
    ),
    startedAt: timestampFromDate(stream.startedAt),
    createdAt: timestampFromDate(stream.createdAt),
    disconnectedAt: timestampFromDate(stream.disconnectedAt),
    wrapUpEmailSentAt: timestampFromDate(stream.wrapUpEmailSentAt),
  }) as LiveStream;

export const apiServerBaseShowEventItemToShowEvent = (event: ShowEventItem) =>
  ({
    ...event,
    createdAt: timestampFromDate(event.createdAt),
    startedAfter: timestampFromDate(event.startedAfter),
    endedBefore: timestampFromDate(event.endedBefore),
    sortedAt: timestampFromDate(event.sortedAt),
  }) as ShowEvent;
