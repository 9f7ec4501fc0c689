import { createHash } from 'node:crypto';
import { authError } from '@/wire/cloudError';
import type { ProviderProof } from '@/wire/protocol';
import type { Tickets } from './tickets';

const LIFETIME = 5 * 60_000;

export interface ProviderPerson {
  /** The user's id at the provider. */
  id: string;
  email: string;
  displayName: string;
}
export interface ProviderProofs {
  /**
   * `nonce` binds the proof to the window that has asked for it. For Apple it is the hash of a secret of that window,
   * for Patreon the URL to which the user was redirected.
   */
  issue(providerId: string, person: ProviderPerson, nonce?: string): string;
  /** Returns the user who has signed in at the provider. Each proof can be used only once. */
  use(proof: ProviderProof): ProviderPerson;
  /** Returns the user who has signed in at Patreon; null if the code is forged, expired, used or for another URL. */
  usePatreonCode(code: string, redirectUri: string): ProviderPerson | null;
}

const digest = (secret: string) => createHash('sha256').update(secret).digest('hex');

/** Stands in for Apple, Facebook and Patreon: issues and checks the proofs that a user has signed in there. */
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
