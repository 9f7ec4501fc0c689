import { useMemo } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShare } from '@/appComponents/sharing/useShare';
import type { Listing } from '@/domain/listing/Listing';

export interface ShareFeature {
  onShare: () => unknown;
}

/** Shares a listing, or the ticket if the show is an event. Undefined in a promotion, which has nothing to share. */
export const useWiredShareFeature = ({
  sellerId,
  listing: { id, name = '' },
}: {
  sellerId: string | undefined;
  listing: Listing;
}): ShareFeature | undefined => {
  const show = useCurrentShow();
  const share = useShare();
  const canShare = show.type !== 'promotion';
  return useMemo(() => {
    if (!canShare) return undefined;
    return {
      onShare: () =>
        share({
          target:
            show.type === 'event'
              ? { type: 'eventTicket', event: show, ticketId: id, ticketName: name }
              : { type: 'listing', sellerId: sellerId ?? '', listingId: id, listingName: name, inShow: show },
        }),
    };
  }, [canShare, share, show, sellerId, id, name]);
};
