import { createHash, randomBytes } from 'node:crypto';
import { type Observable, Subject } from 'rxjs';

/**
 * What a ticket allows or proves: one sign-in, renewing a device's session, joining channels, who has signed in at a
 * provider such as Apple or Patreon, or managing a seller's post links.
 */
type Purpose = 'signIn' | 'refresh' | 'channels' | 'provider' | 'postLinks';
export interface Ticket {
  purpose: Purpose;
  uid: string;
  issuedAt: number;
  expiresAt: number;
  /** Claims that hold only for this sign-in. In a provider's ticket, the user's details at the provider. */
  claims?: Record<string, unknown>;
}

/** Random tokens, of which the server stores only the hashes. */
export interface Tickets {
  issue(purpose: Purpose, uid: string, lifetime: number, claims?: Ticket['claims']): string;
  find(purpose: Purpose, text: string): Ticket | undefined;
  revoke(text: string): void;
  revokeAllOf(uid: string): void;
  changes$: Observable<void>;
  save(): Record<string, Ticket>;
  load(saved: Record<string, Ticket>): void;
}

const digest = (text: string) => createHash('sha256').update(text).digest('base64url');

export const createTickets = (): Tickets => {
  const tickets = new Map<string, Ticket>();
  const changes$ = new Subject<void>();
  const revokeIf = (isOver: (ticket: Ticket) => boolean) => {
    for (const [key, ticket] of tickets) if (isOver(ticket)) tickets.delete(key);
  };
  return {
    issue: (purpose, uid, lifetime, claims) => {
      const text = randomBytes(32).toString('base64url');
      const issuedAt = Date.now();
      tickets.set(digest(text), { purpose, uid, issuedAt, expiresAt: issuedAt + lifetime, claims });
      changes$.next();
      return text;
    },
    find: (purpose, text) => {
      const ticket = tickets.get(digest(text));
      return ticket?.purpose === purpose && ticket.expiresAt > Date.now() ? ticket : undefined;
    },
    revoke: (text) => {
      tickets.delete(digest(text));
      changes$.next();
    },
    revokeAllOf: (uid) => {
      revokeIf((ticket) => ticket.uid === uid);
      changes$.next();
    },
    changes$,
    save: () => {
      revokeIf(({ expiresAt }) => expiresAt <= Date.now());
      return Object.fromEntries(tickets);
    },
    load: (saved) => {
      for (const [key, ticket] of Object.entries(saved)) tickets.set(key, ticket);
    },
  };
};
