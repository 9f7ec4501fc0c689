import { hasInviter, isNewcomer, recordReferral } from '@backend/handlers/links/referrals';
import { storesWithPasscode } from '@backend/handlers/stores/storesWithPasscode';
import type { CloudFunction } from '@backend/hub/session';
import { CloudError } from '@/wire/cloudError';
import { isMap } from '@/wire/values';

/** Records whose invite code the caller has used. Screens recognise the error "invalid passcode" by its message. */
const createReferral: CloudFunction = (data, caller, { documents }) => {
  if (!caller) throw new CloudError('unauthenticated', 'Please sign in first.');
  const code = isMap(data) && typeof data.passcode === 'string' ? data.passcode.trim() : '';
  const [store] = code ? storesWithPasscode(documents, code) : [];
  if (!store) throw new CloudError('invalid-argument', 'invalid passcode');
  const { uid } = caller;
  if (store.id === uid) throw new CloudError('failed-precondition', 'This invite code is your own.');
  if (hasInviter(documents, uid)) throw new CloudError('already-exists', 'Somebody has invited you already.');
  if (!isNewcomer(documents, uid))
    throw new CloudError('failed-precondition', 'An invitation can only be claimed in the first 7 days.');
  recordReferral(documents, uid, store.id, { type: 'PASSCODE' });
};

export const referralFunctions: Record<string, CloudFunction> = { 'referral-create': createReferral };
