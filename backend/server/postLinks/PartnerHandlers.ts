import type { Operation } from '@/api/operation';
import type { RovantaDefaultApi } from '@/api/resources/RovantaDefaultApi';
import type { PartnerAccount } from './PartnerAccount';

type Operations = typeof RovantaDefaultApi.operations;

/** By operation name. A handler gets the account of the token's seller, and so reaches no other one. */
export type PartnerHandlers = {
  [Name in keyof Operations]: Operations[Name] extends Operation<infer Parameters, infer Reply>
    ? (account: PartnerAccount, params: Parameters) => Reply
    : never;
};
