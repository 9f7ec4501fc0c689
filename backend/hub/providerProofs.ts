import { createHash } from 'node:crypto';
import { authError } from '@/wire/cloudError';
import type { ProviderProof } from '@/wire/protocol';
import type { Tickets } from './tickets';

const LIFETIME = 5 * 60_000;

export interface ProviderPerson {
  /** Who this is at the provider. */
  id: string;
  email: string;
  displayName: string;
}
export interface ProviderProofs {
  /**
   * `nonce` binds the proof to who asked for it: Apple's is the digest of a secret of that window,
   * Patreon's is the address that the answer went to.
   */
  issue(providerId: string, person: ProviderPerson, nonce?: string): string;
  /** Each proof counts once. */
  use(proof: ProviderProof): ProviderPerson;
  /** Who signed in at Patreon; null for a code that is forged, old, used or was sent elsewhere. */
  usePatreonCode(code: string, redirectUri: string): ProviderPerson | null;
}

const digest = (secret: string) => createHash('sha256').update(secret).digest('hex');

/** What Apple, Facebook and Patreon would say of people who sign in there. */
export const createProviderProofs = (tickets: Tickets): ProviderProofs => {
  const redeem = (providerId: string, token: string, nonce?: string) => {
    const { claims } = tickets.find('provider', token) ?? {};
    tickets.revoke(token);
    return claims?.providerId === providerId && claims.nonce === nonce
      ? (claims.person as ProviderPerson)
      : null;
  };
  return {
    issue: (providerId, person, nonce) =>
      tickets.issue('provider', person.id, LIFETIME, { providerId, person, nonce }),
    use: (proof) => {
      const person =
        proof.providerId === 'apple.com'
          ? redeem('apple.com', proof.idToken, digest(proof.nonce))
          : redeem('facebook.com', proof.accessToken);
      if (!person)
        throw authError('invalid-credential', 'This sign-in is not valid any more. Please try again.');
      return person;
    },
    usePatreonCode: (code, redirectUri) => redeem('patreon', code, redirectUri),
  };
};
