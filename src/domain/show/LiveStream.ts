import type { PickupAddress } from '@/api/models/records';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ShippingMode, ShowPermission } from '@/domain/enums/shows';
import type { Profile } from '@/domain/profile/Profile';
import type { ShowCustomization } from './ShowCustomization';
import type { UpcomingShow } from './UpcomingShow';

/** The host or a guest on camera. The profile is a copy from the start of the show. */
export interface LiveStreamUser {
  userId: string;
  profile: Profile;
  /** The device that sends the video; missing for a guest who hasn't answered yet. */
  device?: string | null;
  lastConnect?: Timestamp;
  status?: {
    initialized?: boolean;
    finished?: boolean;
    aborted?: boolean;
    /** False during a pause. */
    available?: boolean;
  };
}

/** A show that is on air, or was: `liveStreams/{id}`. */
export interface LiveStream {
  id: string;
  title: string;
  background: string;
  permission: ShowPermission;
  primary: LiveStreamUser;
  secondary?: LiveStreamUser | null;
  /** The announcement that the show came from. */
  upcomingShow?: UpcomingShow | null;
  eventId?: string;
  visibilityOfEventShowOnDiscovery?: boolean;
  /** The user groups that may watch; missing if everybody may. */
  userGroupIds?: string[];
  isNftGated?: boolean;
  isPatreonGated?: boolean;
  shippingMode?: ShippingMode[] | null;
  pickupAddress?: PickupAddress | null;
  showCustomization?: ShowCustomization;
  /** The host's note to the viewers during a pause. */
  streamPausedText?: string;
  cloudRecording?: Record<string, { status?: string }> | null;
  /** The replay, once the recording is ready. */
  masterPlaylist?: string;
  createdAt: Timestamp;
  startedAt?: Timestamp;
  disconnectedAt?: Timestamp;
  wrapUpEmailSentAt?: Timestamp;
}
