import type { AssignBadgeRequest } from '@/api/models/stores';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** The show in which a badge is given; undefined unless that is a live or an upcoming show. */
export type BadgeAssignSource =
  { type: 'liveStream'; liveStreamId: string } | { type: 'upcomingShow'; upcomingShowId: string } | undefined;

export const badgeAssignSourceOf = (show: CurrentShow): BadgeAssignSource => {
  switch (show.type) {
    case 'liveShow':
      return { type: 'liveStream', liveStreamId: show.liveStream.id };
    case 'upcomingShow':
      return { type: 'upcomingShow', upcomingShowId: show.upcomingShow.id };
    default:
      return undefined;
  }
};

export const badgeAssignSourceToAssignBadgeRequest = (source: BadgeAssignSource): AssignBadgeRequest => {
  if (!source) return {};
  const { type, ...show } = source;
  return { sourceType: type, ...show } as AssignBadgeRequest;
};
