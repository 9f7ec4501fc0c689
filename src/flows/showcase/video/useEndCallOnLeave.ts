import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Shows whose call was left here: its end may still be on its way, or be lost. */
const leftCalls = new Set<string>();
export const hasLeftCall = (liveStreamId: string) => leftCalls.has(liveStreamId);
/** For an answer to the next call, which may open another room. */
export const forgetLeftCall = (liveStreamId: string) => leftCalls.delete(liveStreamId);

/** A guest who leaves the room gives the host the whole picture back. */
export const useEndCallOnLeave = (liveStreamId: string, isGuest: boolean) => {
  const { livestreamsService } = useServiceFactory();
  // Asked only at the end: a guest whose call is over may just have been invited again.
  const leave = usePersistFn(() => {
    if (!isGuest) return;
    leftCalls.add(liveStreamId);
    livestreamsService.liveStreamApiControllerEndTwoWayStream({ liveStreamId }).catch(onErrorIgnore);
  });
  useEffect(() => leave, [leave]);
};
