import { sampleAddress } from '@/domain/address/sampleAddress';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Throws if the server wouldn't sell this ticket, so that the Apple Pay sheet doesn't open for it. */
export const useCheckTicketOrder = (show: CurrentShow) => {
  const { showEventService } = useServiceFactory();
  return usePersistFn(async (ticketId: string) => {
    if (show.type !== 'event') return;
    await showEventService.showEventApiControllerPreviewShowTicketOrder({
      eventId: show.event.id,
      ticketId,
      previewTicketOrderRequest: { shippingAddress: sampleAddress },
    });
  });
};
