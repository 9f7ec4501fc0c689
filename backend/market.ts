import type { PushMessage } from '@/domain/push/PushMessage';
import type { Document, QuerySpec } from '@/wire/documents';
import type { Fields } from '@/wire/values';

/** What REST handlers, callable functions and the seed data work on. Every call is synchronous and shows in all windows at once. */
export interface Market {
  documents: Documents;
  tree: Tree;
  accounts: Accounts;
  channels: Channels;
  pushes: Pushes;
}

/** The document database, with the rights of the server. A path is "collection/id" or deeper. */
export interface Documents {
  has(path: string): boolean;
  get(path: string): Fields | undefined;
  /** All documents of a collection, or those that a query finds, in its order. */
  list(collection: string, query?: Partial<Omit<QuerySpec, 'collection'>>): Document[];
  set(path: string, data: Fields, options?: { merge?: boolean }): void;
  /** Changes fields, also inner ones by a dotted name, of a document that exists. */
  update(path: string, fields: Fields): void;
  delete(path: string): void;
  /** Adds a document under a new id and returns the id. */
  add(collection: string, data: Fields): string;
}

/** The realtime database: one tree of JSON values. */
export interface Tree {
  read(path: string): unknown;
  write(path: string, value: unknown): void;
}

export interface Account {
  uid: string;
  email?: string;
  phoneNumber?: string;
  displayName?: string;
  /** By provider: who this is at Apple or Facebook. */
  providers?: Record<string, string>;
  /** What the ID token says beside the user id: `isGuest`, `isKvrAdmin`, `roles`. */
  claims: Record<string, unknown>;
}
export interface Accounts {
  get(uid: string): Account | undefined;
  /** Adds an account or changes one; new claims reach the user with the next forced token. */
  put(account: Partial<Account> & { uid: string; password?: string }): Account;
  delete(uid: string): void;
  /** A token that signs this user in once. The claims hold for that sign-in: so an administrator acts for a user. */
  customToken(uid: string, claims?: Account['claims']): string;
  /** Whom an ID token belongs to; null for none, a forged or an expired one. */
  verify(idToken: string): Account | null;
  /** Who this is at Patreon, by the code of a sign-in there; null when the code is worth nothing. */
  findPatron(code: string, redirectUri: string): string | null;
  /** A token with which this seller's app talks to the post-link service. */
  postLinksToken(uid: string): string;
  /** Whose post-link token this is; null for a forged or an expired one. */
  findPostLinksSeller(token: string): string | null;
}

/** Realtime message channels, as the show room uses them. */
export interface Channels {
  /** A message from the server to everybody in the channel. */
  publish(channel: string, message: object): void;
  /** Somebody is in the channel. */
  isHeard(channel: string): boolean;
  /** A token that lets this user into this channel. */
  token(channel: string, uid: string): string;
}

/** Push messages. Handlers send them with `sendPush`. */
export interface Pushes {
  /** To the windows at which this user is signed in now; with none of them in view, into the tray. */
  deliver(uid: string, message: PushMessage): void;
}
