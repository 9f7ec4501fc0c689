import type { CloudFunction } from '@backend/hub/session';
import { CloudError } from '@/wire/cloudError';
import { toId } from '@/wire/paths';
import { type Fields, isMap, Timestamp } from '@/wire/values';

/** Stores a seller's application for an event. Refuses a second one of the same kind (`id`). */
const createSellerApplication: CloudFunction = (data, caller, { documents }) => {
  if (!caller) throw new CloudError('unauthenticated', 'Please sign in first.');
  const { eventId = '', id = '', sellerId }: Fields = isMap(data) ? data : {};
  if (sellerId !== caller.uid) throw new CloudError('permission-denied', 'You can only apply for yourself.');
  if (!documents.has(`stores/${caller.uid}`))
    throw new CloudError('failed-precondition', 'Only sellers can apply for an event.');
  const template = `sellerApplicationsTemplates/${toId(String(id))}`;
  const event = `showEvents/${toId(String(eventId))}`;
  const isOpen = documents.get(`${event}/${template}`)?.active === true;
  if (!isOpen) throw new CloudError('not-found', 'This application is no longer available.');
  const path = `${event}/sellerApplications/${caller.uid}-${id}`;
  if (documents.has(path)) throw new CloudError('already-exists', 'You have applied already.');
  documents.set(path, { templateId: id, sellerId, createdAt: Timestamp.now() });
};

export const sellerApplicationFunctions: Record<string, CloudFunction> = {
  'sellerApplication-create': createSellerApplication,
};
