import { useEffect, useRef } from 'react';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useRTMService } from './RTMServiceProvider';

/** In ms. Joining a show's channels always takes a moment. Viewers notice missing messages only after a longer gap. */
const MOMENT = 5000;

/**
 * Calls `catchUp` each time the room may have missed messages: after the app was offline or in the background, or after
 * the room had no channels for a while. That happens while another show of the row is in view, or if the server is
 * down.
 */
export const useOnMissedMessages = (catchUp: () => unknown) => {
  const latest = usePersistFn(catchUp);
  useOnBackInTouch(latest);
  const channels = useRTMService();
  const withoutChannelsSince = useRef(Date.now());
  useEffect(() => {
    if (!channels) return;
    if (Date.now() - withoutChannelsSince.current > MOMENT) void latest();
    return () => {
      withoutChannelsSince.current = Date.now();
    };
  }, [channels, latest]);
};
