import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Profile } from '@/domain/profile/Profile';

/** A host's call to a viewer: `liveStreams/{id}/twoWayStreamRecords/{id}`. */
export interface TwoWayStreamRecord {
  id: string;
  viewerId: string;
  viewer: Omit<Profile, 'id'>;
  createdAt: Timestamp;
  /** Missing if the viewer hasn't answered. */
  connectedAt?: Timestamp;
  endedAt?: Timestamp;
}

export const recordToViewerWithId = ({ viewerId, viewer }: TwoWayStreamRecord): Profile => ({
  id: viewerId,
  ...viewer,
});
