import { sampleAddress } from '@/domain/address/sampleAddress';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Fails where the server would not sell this ticket: the Apple Pay sheet must not open for it. */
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
