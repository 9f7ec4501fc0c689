import type { PushMessage } from '@/domain/push/PushMessage';
import type { Comparison, Fields } from '@/wire/documents';
import type { ProviderProof } from '@/wire/protocol';

/** The app's interface to its cloud backend. It is implemented for Firebase and for the local backend. */
export interface Cloud {
  firestore(): DocumentDatabase;
  auth: Auth;
  database(): { ref(path: string): TreeRef };
  functions: { httpsCallable(name: string): (data?: unknown) => Promise<{ data: unknown }> };
  remoteConfig: RemoteConfig;
  storage: { ref(path: string): FileRef };
  /** Null where the platform has no push messages. */
  push: Push | null;
  firebaseFull: {
    auth: Record<'PhoneAuthProvider' | 'EmailAuthProvider' | 'FacebookAuthProvider', { PROVIDER_ID: string }>;
  };
  /** As a document's field: becomes the server's time when the write is committed. */
  serverNow: unknown;
  /** As a value in the presence tree: becomes the server's time. */
  databaseServerNow: unknown;
  /** As a field of a merge write or an update: removes that field. */
  fieldValueDelete: unknown;
  /** Stands for the document's id where a query expects a field's name. */
  documentIdPath: unknown;
  Timestamp: TimestampClass;
}

export interface Timestamp {
  readonly seconds: number;
  readonly nanoseconds: number;
  toDate(): Date;
  toMillis(): number;
}
export interface TimestampClass {
  new (seconds: number, nanoseconds: number): Timestamp;
  now(): Timestamp;
  fromDate(date: Date): Timestamp;
  fromMillis(milliseconds: number): Timestamp;
}

export interface GetOptions {
  source?: 'default' | 'server' | 'cache';
}
export interface SnapshotMetadata {
  /** True while the server hasn't confirmed a write of this device. */
  hasPendingWrites: boolean;
  fromCache: boolean;
}
/** `Data` is the type of the document's fields. Set it where the reference is made: all reads then have it. */
export interface DocumentSnapshot<Data = Fields> {
  id: string;
  exists: boolean;
  data(): Data | undefined;
  get(field: string): unknown;
  ref: DocumentRef<Data>;
  metadata: SnapshotMetadata;
}
export interface QuerySnapshot<Data = Fields> {
  docs: DocumentSnapshot<Data>[];
  size: number;
  metadata: SnapshotMetadata;
}

type Unsubscribe = () => void;
type Observer<T> = (next: (value: T) => void, error?: (failure: Error) => void) => Unsubscribe;

export interface DocumentRef<Data = Fields> {
  id: string;
  path: string;
  collection<Inner = Fields>(name: string): CollectionRef<Inner>;
  get(options?: GetOptions): Promise<DocumentSnapshot<Data>>;
  set(data: object, options?: { merge?: boolean }): Promise<void>;
  /** Changes single fields, inner ones by a dotted name. Fails when the document does not exist. */
  update(fields: object): Promise<void>;
  delete(): Promise<void>;
  onSnapshot: Observer<DocumentSnapshot<Data>>;
}
export interface Query<Data = Fields> {
  where(field: unknown, comparison: Comparison, value: unknown): Query<Data>;
  orderBy(field: unknown, direction?: 'asc' | 'desc'): Query<Data>;
  limit(count: number): Query<Data>;
  startAfter(cursor: DocumentSnapshot<unknown>): Query<Data>;
  endBefore(cursor: DocumentSnapshot<unknown>): Query<Data>;
  get(options?: GetOptions): Promise<QuerySnapshot<Data>>;
  isEqual(other: Query<unknown>): boolean;
  onSnapshot: Observer<QuerySnapshot<Data>>;
}
export interface CollectionRef<Data = Fields> extends Query<Data> {
  /**
   * Pass an id from a URL or from another user here, not as part of a path, where a slash in it could lead to another
   * document.
   */
  doc(id?: string): DocumentRef<Data>;
  add(data: object): Promise<DocumentRef<Data>>;
}
export interface Transaction {
  get<Data>(ref: DocumentRef<Data>): Promise<DocumentSnapshot<Data>>;
  set(ref: DocumentRef<unknown>, data: object, options?: { merge?: boolean }): void;
}
export interface DocumentDatabase {
  collection<Data = Fields>(path: string): CollectionRef<Data>;
  doc<Data = Fields>(path: string): DocumentRef<Data>;
  runTransaction<T>(run: (transaction: Transaction) => Promise<T>): Promise<T>;
}

export interface User {
  readonly uid: string;
  readonly email: string | null;
  readonly phoneNumber: string | null;
  readonly displayName: string | null;
  readonly providerId: string;
  getIdToken(forceRefresh?: boolean): Promise<string>;
  getIdTokenResult(forceRefresh?: boolean): Promise<{ token: string; claims: Record<string, unknown> }>;
  unlink(providerId: string): Promise<void>;
  updateEmail(email: string): Promise<void>;
  updateProfile(profile: { displayName?: string }): Promise<void>;
}
export interface Credential {
  user: User;
  additionalUserInfo: { isNewUser: boolean; providerId: string | null };
}
export interface Auth {
  readonly currentUser: User | null;
  settings: { appVerificationDisabledForTesting: boolean };
  /** Calls back once the present state is known, then on every sign-in and sign-out. */
  onAuthStateChanged(
    observer:
      | ((user: User | null) => void)
      | { next(user: User | null): void; error?(failure: Error): void; complete?(): void },
  ): Unsubscribe;
  signOut(): Promise<void>;
  signInWithCustomToken(token: string): Promise<Credential>;
  signInWithEmailAndPassword(email: string, password: string): Promise<Credential>;
  signInWithCredential(proof: ProviderProof): Promise<Credential>;
  /** On the web `captchaId` names the element that may show a captcha. */
  signInWithPhoneNumber(
    phoneNumber: string,
    captchaId?: string,
  ): Promise<{ confirm(code: string): Promise<Credential> }>;
}

export interface TreeSnapshot {
  val(): unknown;
}
export interface TreeRef {
  key: string | null;
  push(): TreeRef;
  set(value: unknown): Promise<void>;
  update(values: Record<string, unknown>): Promise<void>;
  on(event: 'value', listener: (snapshot: TreeSnapshot) => void): void;
  off(event: 'value', listener?: (snapshot: TreeSnapshot) => void): void;
  /** Sets, or cancels, what the server writes when this client's connection ends. */
  onDisconnect(): { update(values: Record<string, unknown>): Promise<void>; cancel(): Promise<void> };
}

export interface RemoteConfig {
  fetchAndActivate(): Promise<boolean>;
  getNumber(key: string): number;
  getString(key: string): string;
}

export interface UploadProgress {
  bytesTransferred: number;
  totalBytes: number;
}
export interface UploadTask extends Promise<{ downloadUrl: string }> {
  onProgress(listener: (progress: UploadProgress) => void): Unsubscribe;
  cancel(): void;
}
export interface FileMetadata {
  contentType?: string;
  cacheControl?: string;
}
export interface FileRef {
  /** For the web: uploads a file that is in memory. */
  put(file: Blob, metadata?: FileMetadata): UploadTask;
  /** Phone app only: uploads the file with this local URI. */
  putFile(localUri: string, metadata?: FileMetadata): UploadTask;
}

export interface Push {
  requestPermission(): Promise<'authorized' | 'denied' | 'provisional'>;
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  onNotificationOpenedApp(listener: (message: PushMessage) => void): Unsubscribe;
  /** The notification that started the app when it was pressed. */
  getInitialNotification(): Promise<PushMessage | null>;
  /** For messages that arrive while the app is in the background or not running. */
  setBackgroundMessageHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** Removes all of the app's notifications from the system's tray. */
  clearTray(): Promise<void>;
}
