import { useCurrentShow } from './useCurrentShow';

/** These hooks throw unless the current show is of the kind that their name says. */
export const useCurrentShowAsLiveStreamDangerously = () => {
  const show = useCurrentShow();
  if (show.type !== 'liveShow') throw new Error("Trying to access show as livestream when it's not");
  return show.liveStream;
};
export const useLiveStreamIdDangerously = () => useCurrentShowAsLiveStreamDangerously().id;

export const useCurrentShowAsUpcomingOrLiveStreamDangerously = () => {
  const show = useCurrentShow();
  switch (show.type) {
    case 'liveShow':
      return { type: show.type, show: show.liveStream };
    case 'upcomingShow':
      return { type: show.type, show: show.upcomingShow };
    default:
      throw new Error("Trying to access show as livestream/upcomingstream when it's not");
  }
};
export const useLiveOrUpComingStreamIdDangerously = () =>
  useCurrentShowAsUpcomingOrLiveStreamDangerously().show.id;
