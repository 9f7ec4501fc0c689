import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { profileOfMember, type SharePlayViewing, type SharePlayWatching } from './SharePlaySession';

/** Only live and upcoming shows are watched together. */
export const currentShowToWatching = (show: CurrentShow): SharePlayWatching | undefined => {
  if (show.type === 'liveShow')
    return { type: 'liveShow', liveStream: show.liveStream, liveStreamId: show.liveStream.id };
  if (show.type === 'upcomingShow')
    return { type: 'upcoming', upcomingShow: show.upcomingShow, upcomingShowId: show.upcomingShow.id };
};

export const watchingToCurrentShow = (watching: SharePlayWatching): CurrentShow =>
  watching.type === 'liveShow'
    ? CurrentShow.LiveShow.create({ ...watching.liveStream, id: watching.liveStreamId })
    : CurrentShow.UpcomingShow.create({ ...watching.upcomingShow, id: watching.upcomingShowId });

export interface SharePlayShowGroup {
  show: CurrentShow;
  users: Profile[];
}

/** One group for each show that is being watched, in the order of the entries. */
export const aggregate = (entries: SharePlayViewing[]) => {
  const groups = new Map<string, SharePlayShowGroup>();
  for (const entry of entries) {
    if (!entry.watching) continue;
    const show = watchingToCurrentShow(entry.watching);
    const { identifier } = showInfo(show);
    const group = groups.get(identifier) ?? { show, users: [] };
    group.users.push(profileOfMember(entry));
    groups.set(identifier, group);
  }
  return [...groups.values()];
};
