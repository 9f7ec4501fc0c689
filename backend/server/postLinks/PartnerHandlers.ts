import type { Operation } from '@/api/operation';
import type { RovantaDefaultApi } from '@/api/resources/RovantaDefaultApi';
import type { PartnerAccount } from './PartnerAccount';

type Operations = typeof RovantaDefaultApi.operations;

/**
 * Handlers by operation name. Each receives only the account of the token's seller, so it can't reach other sellers'
 * data.
 */
export type PartnerHandlers = {
  [Name in keyof Operations]: Operations[Name] extends Operation<infer Parameters, infer Reply>
    ? (account: PartnerAccount, params: Parameters) => Reply
    : never;
};
