/** The messages between the app and the local backend. Both sides use these types. */
import type { PushMessage } from '@/domain/push/PushMessage';
import type { Document, QuerySpec, Write } from './documents';
import { decode, encode, type Fields } from './values';

export interface UserRecord {
  uid: string;
  email: string | null;
  phoneNumber: string | null;
  displayName: string | null;
}
/** What Apple or Facebook returned when the user signed in there. */
export type ProviderProof =
  | { providerId: 'apple.com'; idToken: string; nonce: string }
  | { providerId: 'facebook.com'; accessToken: string };
export type SignInWay =
  | { way: 'customToken'; token: string }
  | { way: 'password'; email: string; password: string }
  | { way: 'smsCode'; phoneNumber: string; code: string }
  | { way: 'provider'; proof: ProviderProof }
  /** For a device that has signed in before: after a reload or a lost connection, or to refresh the claims. */
  | { way: 'refresh'; refreshToken: string };
export interface SignedIn {
  user: UserRecord;
  idToken: string;
  claims: Fields & { exp: number };
  refreshToken: string;
  isNewUser: boolean;
  providerId: string | null;
}
export type AccountChange = { email: string } | { displayName: string } | { unlink: string };

export interface ChannelMember {
  /** Identifies one window's connection. A reconnected window has a new id. */
  id: string;
  /** The user who is signed in there, according to the server. */
  uid: string | null;
}
export interface ChannelMessage {
  channel: string;
  /** Null for messages from the server. */
  from: ChannelMember | null;
  text: string;
}
export interface ChannelMembers {
  channel: string;
  /** This window's own id among the members. */
  me: string;
  members: ChannelMember[];
}

/** The requests that a client can send. Updates for a listener arrive as events with its number. */
export interface Operations {
  listenToDocument(params: { listener: number; path: string }): void;
  listenToQuery(params: { listener: number; query: QuerySpec }): void;
  listenToTree(params: { listener: number; path: string }): void;
  stopListening(params: { listener: number }): void;
  readDocument(params: { path: string }): { data: Fields | null; version: number };
  readQuery(params: { query: QuerySpec }): Document[];
  /** Stores all writes, or none if a document no longer has the version that a transaction has read (`versions`). */
  commit(params: { writes: Write[]; versions?: Record<string, number> }): void;
  setTreeValue(params: { path: string; value: unknown }): void;
  updateTree(params: { path: string; values: Fields }): void;
  updateTreeOnDisconnect(params: { path: string; values: Fields }): void;
  cancelOnDisconnect(params: { path: string }): void;
  callFunction(params: { name: string; data: unknown }): unknown;
  sendSmsCode(params: { phoneNumber: string }): void;
  signIn(params: SignInWay): SignedIn;
  /** Renews a user's claims, even if somebody else has signed in on this connection since. */
  renewIdToken(params: { refreshToken: string }): SignedIn;
  signOut(params: { refreshToken: string }): void;
  changeAccount(params: { idToken: string; change: AccountChange }): UserRecord;
  joinChannel(params: { channel: string; token?: string }): void;
  leaveChannel(params: { channel: string }): void;
  sendToChannel(params: { channel: string; text: string; toMember?: string }): void;
  showWindow(params: { isVisible: boolean }): void;
  /** Returns the message that the user has pressed in the notification tray, but only once. */
  takePressedPush(params: object): PushMessage | null;
  clearTray(params: object): void;
}
export type Operation = keyof Operations;
export type Params<O extends Operation> = Parameters<Operations[O]>[0];
export type Result<O extends Operation> = ReturnType<Operations[O]>;

export interface Failure {
  code: string;
  message: string;
}
export interface ClientMessage<O extends Operation = Operation> {
  request: number;
  operation: O;
  question: Params<O>;
}
export type ServerEvent =
  | { event: 'documents'; listener: number; documents: Document[] }
  | { event: 'treeValue'; listener: number; value: unknown }
  | { event: 'refused'; listener: number; failure: Failure }
  | { event: 'message'; message: ChannelMessage }
  | { event: 'push'; message: PushMessage; isVisible: boolean }
  | { event: 'members'; change: ChannelMembers };
/** `answer` is the result of the request with this number. */
export type ServerMessage =
  { request: number; answer: unknown } | { request: number; failure: Failure } | ServerEvent;

export const toText = (message: ClientMessage | ServerMessage) => JSON.stringify(encode(message));
export const fromText = (text: string) => decode(JSON.parse(text));

/** The server's side of one client's connection. */
export interface ServerSession {
  receive(text: string): void;
  /** Called when the connection has ended, on purpose or not. */
  close(): void;
}
export interface SessionHost {
  connect(send: (text: string) => void): ServerSession;
}
