import { useEffect } from 'react';

/** Shows whose host films in a room here. One stands twice while its host goes from one room to the next. */
const hostedShows: string[] = [];
export const isHostedHere = (liveStreamId: string) => hostedShows.includes(liveStreamId);

/** For whoever has to know that a show's host is in it, also before its camera has opened. */
export const useNoteHostedShow = (liveStreamId: string, isHosted: boolean) => {
  useEffect(() => {
    if (!isHosted) return;
    hostedShows.push(liveStreamId);
    return () => void hostedShows.splice(hostedShows.indexOf(liveStreamId), 1);
  }, [liveStreamId, isHosted]);
};
