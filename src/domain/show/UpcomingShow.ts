import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ShowPermission } from '@/domain/enums/shows';
import type { Profile } from '@/domain/profile/Profile';
import type { ShowCustomization } from './ShowCustomization';

/** An announced show: `upcomingShows/{id}`. */
export interface UpcomingShow {
  id: string;
  title: string;
  coverImage: string;
  /** The cover as it was uploaded. */
  originalCoverImage?: string;
  userId: string;
  /** A copy of the host's profile. */
  user: Profile;
  /** False once it is cancelled or over. */
  available: boolean;
  permission: ShowPermission;
  startsAt: Timestamp;
  /** Set once the show is on air. */
  liveStreamId?: string;
  historyLiveStreamIds?: string[];
  eventId?: string;
  eventTemplateId?: string;
  /** The user groups that may watch; missing if everybody may. */
  userGroupIds?: string[];
  previewVideoURL?: string;
  /** The version of the preview video for sharing to other apps. */
  shareVideo?: string;
  showCustomization?: ShowCustomization;
  createdAt?: Timestamp;
  updatedAt?: Timestamp;
}
