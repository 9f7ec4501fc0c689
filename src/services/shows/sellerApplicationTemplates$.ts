import type { SellerApplicationTemplate } from '@/domain/show/SellerApplicationTemplate';
import { collectionDataWithId } from '@/services/cloud';
import { eventShowQuery } from './showDocuments';

export const sellerApplicationTemplatesQuery = (eventId: string) =>
  eventShowQuery(eventId).collection<SellerApplicationTemplate>('sellerApplicationsTemplates');

/** The templates with which sellers can apply at the moment. */
export const sellerApplicationTemplates$ = (eventId: string) =>
  collectionDataWithId(sellerApplicationTemplatesQuery(eventId).where('active', '==', true));
