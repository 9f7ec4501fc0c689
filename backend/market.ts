import type { PushMessage } from '@/domain/push/PushMessage';
import type { Document, QuerySpec } from '@/wire/documents';
import type { Fields } from '@/wire/values';

/**
 * The backend's data, for handlers, functions and the seed. Calls are synchronous; all windows see changes immediately.
 */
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
  /** The paths of all documents in all collections. */
  paths(): string[];
  set(path: string, data: Fields, options?: { merge?: boolean }): void;
  /** Changes fields of an existing document. A dotted name, like "status.finished", changes an inner field. */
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
  /** The user's ids at Apple and Facebook, by provider. */
  providers?: Record<string, string>;
  /** The claims in the ID token besides the user id: `isGuest`, `isKvrAdmin`, `roles`. */
  claims: Record<string, unknown>;
}
export interface Accounts {
  get(uid: string): Account | undefined;
  /** Adds or changes an account. The app gets new claims with its next ID token. */
  put(account: Partial<Account> & { uid: string; password?: string }): Account;
  delete(uid: string): void;
  /**
   * Returns a token that signs this user in once. The claims apply only to that sign-in, for example if an
   * administrator acts for the user.
   */
  customToken(uid: string, claims?: Account['claims']): string;
  /** Returns the account of an ID token; null if the token is missing, forged or expired. */
  verify(idToken: string): Account | null;
  /** Returns the user's id at Patreon for the code of a sign-in there; null if the code is invalid. */
  findPatron(code: string, redirectUri: string): string | null;
  /** A token with which this seller's app talks to the post-link service. */
  postLinksToken(uid: string): string;
  /** Returns the seller's id for a post-link token; null if the token is forged or expired. */
  findPostLinksSeller(token: string): string | null;
}

/** Realtime message channels, as shows use them. */
export interface Channels {
  /** A message from the server to everybody in the channel. */
  publish(channel: string, message: object): void;
  hasMembers(channel: string): boolean;
  /** A token that lets this user into this channel. */
  token(channel: string, uid: string): string;
}

/** Push messages. Handlers send them with `sendPush`. */
export interface Pushes {
  /** Sends to all windows in which the user is signed in and, if none of them is visible, into the tray. */
  deliver(uid: string, message: PushMessage): void;
}
