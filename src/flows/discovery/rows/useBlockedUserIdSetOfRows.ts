import { useState } from 'react';
import { useMyBlockedUserIdSet } from '@/appComponents/commonActions/useMyBlockedUserIdSet';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useIsDiscoveryPageFocused } from '@/flows/discovery/rows/preview/useIsDiscoveryPageFocused';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/**
 * The users whose content the rows hide. On wide layouts, signing in on the page changes this list only when the user
 * leaves the page: new rows would close the preview, and with it the bid for which they have signed in.
 */
export const useBlockedUserIdSetOfRows = () => {
  const latest = useMyBlockedUserIdSet();
  const userId = useCurrentUserId();
  const hasPreview = !useIsMobileLayout();
  const isInFront = useIsDiscoveryPageFocused();
  const [applied, setApplied] = useState({ blocked: latest, userId });
  const hasSignedInHere = hasPreview && isInFront && !applied.userId && !!userId;
  if (!hasSignedInHere && (applied.blocked !== latest || applied.userId !== userId))
    setApplied({ blocked: latest, userId });
  return applied.blocked;
};
