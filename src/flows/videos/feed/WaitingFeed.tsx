import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { getInitialState } from '@/services/linking/initialUrlState';
import { EmptyFeeds } from './EmptyFeeds';

/** In ms. Long enough for a slow phone to open the show, and for the user to bid. */
const HEAD_START = 10_000;

/** True until a browser that was opened with a show's URL has opened the show over the feed. */
export const isShowOpening = () => isWeb && getInitialState()?.routes.at(-1)?.name === 'showcase';

/**
 * Stands in for the feed while a show opens over it: on slow phones, rendering the hidden feed first would delay the
 * show by two seconds. Calls `onNeeded` after `HEAD_START`, or as soon as the user returns from the show.
 */
export const WaitingFeed = ({ onNeeded }: { onNeeded: () => void }) => {
  const isFocused = useIsFocused();
  const begin = usePersistFn(onNeeded);
  useEffect(() => {
    const hasReturned = isFocused && !isShowOpening();
    const waiting = setTimeout(begin, hasReturned ? 0 : HEAD_START);
    return () => clearTimeout(waiting);
  }, [isFocused, begin]);
  return <EmptyFeeds loading />;
};
