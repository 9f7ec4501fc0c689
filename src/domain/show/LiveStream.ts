import type { PickupAddress } from '@/api/models/records';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ShippingMode, ShowPermission } from '@/domain/enums/shows';
import type { Profile } from '@/domain/profile/Profile';
import type { ShowCustomization } from './ShowCustomization';
import type { UpcomingShow } from './UpcomingShow';

/** Somebody on camera. The profile is a copy from the show's beginning. */
export interface LiveStreamUser {
  userId: string;
  profile: Profile;
  /** The device that sends the pictures; a guest has none before answering. */
  device?: string | null;
  lastConnect?: Timestamp;
  status?: {
    initialized?: boolean;
    finished?: boolean;
    aborted?: boolean;
    /** False while the camera rests. */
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
  /** Who may watch; everybody without it. */
  userGroupIds?: string[];
  isNftGated?: boolean;
  isPatreonGated?: boolean;
  shippingMode?: ShippingMode[];
  pickupAddress?: PickupAddress;
  showCustomization?: ShowCustomization;
  /** The host's note to the viewers during a pause. */
  streamPausedText?: string;
  cloudRecording?: Record<string, { status?: string }>;
  /** The replay, once the recording is ready. */
  masterPlaylist?: string;
  createdAt: Timestamp;
  startedAt?: Timestamp;
  disconnectedAt?: Timestamp;
  wrapUpEmailSentAt?: Timestamp;
}
