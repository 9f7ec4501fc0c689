import type { Operation } from '@/api/operation';
import type { RovantaDefaultApi } from '@/api/resources/RovantaDefaultApi';
import type { PartnerAccount } from './PartnerAccount';

type Operations = typeof RovantaDefaultApi.operations;

/** Handlers by operation name. Each gets the account of the token's seller, and so can't reach any other one. */
export type PartnerHandlers = {
  [Name in keyof Operations]: Operations[Name] extends Operation<infer Parameters, infer Reply>
    ? (account: PartnerAccount, params: Parameters) => Reply
    : never;
};
