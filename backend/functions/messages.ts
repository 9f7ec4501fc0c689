import type { CloudFunction } from '@backend/hub/session';
import { CloudError } from '@/wire/cloudError';
import { isId } from '@/wire/paths';
import { isMap } from '@/wire/values';

const deleteMessage: CloudFunction = (data, caller, { documents }) => {
  if (!caller) throw new CloudError('unauthenticated', 'Please sign in first.');
  const id = isMap(data) && typeof data.target === 'string' ? data.target : '';
  const message = isId(id) ? documents.get(`messages/${id}`) : undefined;
  if (!message) throw new CloudError('not-found', 'This video does not exist any more.');
  if (message.userIdFrom !== caller.uid) throw new CloudError('permission-denied', 'This is not your video.');
  documents.delete(`messages/${id}`);
};

export const messageFunctions: Record<string, CloudFunction> = { 'message-deleteMessage': deleteMessage };
