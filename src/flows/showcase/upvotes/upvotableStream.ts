import type { CurrentShow } from '@/domain/show/CurrentShow';

/** Returns the live or upcoming show; comments can't be upvoted in other kinds of shows. */
export const upvotableStream = (show: CurrentShow) => {
  switch (show.type) {
    case 'liveShow':
      return { type: show.type, streamId: show.liveStream.id };
    case 'upcomingShow':
      return { type: show.type, streamId: show.upcomingShow.id };
    default:
      return undefined;
  }
};
