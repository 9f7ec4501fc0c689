import { createHash } from 'node:crypto';
import type { ProviderProof } from '@/services/cloud/cloud';
import { authError } from '@/services/cloud/local/cloudError';
import type { Tickets } from './tickets';

const LIFETIME = 5 * 60_000;

export interface ProviderPerson {
  /** Who this is at the provider. */
  id: string;
  email: string;
  displayName: string;
}
export interface ProviderProofs {
  /** `nonce` is the digest of a secret that only the window has which asked for the sign-in. */
  issue(providerId: string, person: ProviderPerson, nonce?: string): string;
  /** Each proof counts once. */
  use(proof: ProviderProof): ProviderPerson;
}

const digest = (secret: string) => createHash('sha256').update(secret).digest('hex');

/** What Apple and Facebook would say of people who sign in there. */
export const createProviderProofs = (tickets: Tickets): ProviderProofs => ({
  issue: (providerId, person, nonce) =>
    tickets.issue('provider', person.id, LIFETIME, { providerId, person, nonce }),
  use: (proof) => {
    const isApple = proof.providerId === 'apple.com';
    const token = isApple ? proof.idToken : proof.accessToken;
    const { providerId, person, nonce } = tickets.find('provider', token)?.claims ?? {};
    tickets.revoke(token);
    if (providerId !== proof.providerId || (isApple && nonce !== digest(proof.nonce)))
      throw authError('invalid-credential', 'This sign-in is not valid any more. Please try again.');
    return person as ProviderPerson;
  },
});
