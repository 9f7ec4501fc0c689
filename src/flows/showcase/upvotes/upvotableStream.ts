import type { CurrentShow } from '@/domain/show/CurrentShow';

/** Where comments can be upvoted: in live shows and before them. */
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
