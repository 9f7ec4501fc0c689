import { useObservable } from '@/services/observables/useObservable';
import { sellerApplicationTemplates$ } from './sellerApplicationTemplates$';

export const useSellerApplicationTemplates = (eventId: string) =>
  useObservable(() => sellerApplicationTemplates$(eventId), `event-application-list-${eventId}`);
