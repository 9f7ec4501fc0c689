import { use, useCallback } from 'react';
import { makeDebug } from '@/services/debug';
import { ShowCaseUserInteractedContext } from './ShowCaseUserInteractedContext';

const debug = makeDebug('showcase');

/**
 * Controls call this before they act on a tap. A preview that the user has touched no longer goes to the next show by
 * itself.
 */
export const useAnnounceUserInteracted = () => {
  const context = use(ShowCaseUserInteractedContext);
  return useCallback(() => {
    if (context) context.interacted$.next(true);
    else debug.warn('ShowCaseUserInteractedContext is unavailable');
  }, [context]);
};
