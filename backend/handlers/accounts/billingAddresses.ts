import { createHash } from 'node:crypto';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { BillingAddress } from '@/api/models/money';
import type { StoredAddress } from '@/api/models/records';
import { Timestamp } from '@/wire/values';

const fields = ['firstName', 'lastName', 'line1', 'line2', 'city', 'state', 'postalCode', 'country'] as const;
const collectionOf = (uid: string) => `payments/${uid}/billingAddresses`;

/** Stores a card's billing address. Cards with the same address share one document. */
export const keepBillingAddress = (documents: Documents, uid: string, address: BillingAddress) => {
  const texts = fields.map((field) => address[field]?.trim() ?? '');
  const missing = fields.filter((field, i) => field !== 'line2' && !texts[i]);
  if (missing.length)
    refuse('INVALID_ARGUMENT', 'The billing address is not complete.', badRequest(...missing));
  const compareHash = createHash('sha256').update(JSON.stringify(texts)).digest('hex').slice(0, 32);
  documents.set(`${collectionOf(uid)}/${compareHash}`, {
    ...Object.fromEntries(fields.map((field, i) => [field, texts[i]])),
    compareHash,
    usedAt: Timestamp.now(),
  });
};

export const billingAddressHandlers: Handlers = {
  privateProfileApiControllerGetBillingAddresses: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.profileId);
    const latestFirst = documents.list(collectionOf(uid), { order: [['usedAt', 'desc']] });
    return latestFirst.map(({ id, data: { usedAt, ...address } }, i) => ({
      ...(address as unknown as StoredAddress),
      id,
      isDefault: i === 0,
    }));
  },
};
