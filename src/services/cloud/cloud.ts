import type { Comparison, Fields } from './local/documents';

/** What the app asks of its cloud backend. One provider speaks to Firebase, one to the local backend. */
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
  /** In a document's field: the server's time when the write is committed. */
  serverNow: unknown;
  /** In a value of the presence tree: the server's time. */
  databaseServerNow: unknown;
  /** In a field of a merge write or an update: the field is removed. */
  fieldValueDelete: unknown;
  /** The document's id, as a field of a query. */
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
  /** True while a write of this device waits for the server's answer. */
  hasPendingWrites: boolean;
  fromCache: boolean;
}
export interface DocumentSnapshot {
  id: string;
  exists: boolean;
  data(): Fields | undefined;
  get(field: string): unknown;
  ref: DocumentRef;
  metadata: SnapshotMetadata;
}
export interface QuerySnapshot {
  docs: DocumentSnapshot[];
  size: number;
  metadata: SnapshotMetadata;
}

type Unsubscribe = () => void;
type Observer<T> = (next: (value: T) => void, error?: (failure: Error) => void) => Unsubscribe;

export interface DocumentRef {
  id: string;
  path: string;
  collection(name: string): CollectionRef;
  get(options?: GetOptions): Promise<DocumentSnapshot>;
  set(data: Fields, options?: { merge?: boolean }): Promise<void>;
  update(fields: Fields): Promise<void>;
  delete(): Promise<void>;
  onSnapshot: Observer<DocumentSnapshot>;
}
export interface Query {
  where(field: unknown, comparison: Comparison, value: unknown): Query;
  orderBy(field: unknown, direction?: 'asc' | 'desc'): Query;
  limit(count: number): Query;
  startAfter(cursor: DocumentSnapshot): Query;
  endBefore(cursor: DocumentSnapshot): Query;
  get(options?: GetOptions): Promise<QuerySnapshot>;
  isEqual(other: Query): boolean;
  onSnapshot: Observer<QuerySnapshot>;
}
export interface CollectionRef extends Query {
  doc(id?: string): DocumentRef;
  add(data: Fields): Promise<DocumentRef>;
}
export interface Transaction {
  get(ref: DocumentRef): Promise<DocumentSnapshot>;
  set(ref: DocumentRef, data: Fields, options?: { merge?: boolean }): void;
}
export interface DocumentDatabase {
  collection(path: string): CollectionRef;
  doc(path: string): DocumentRef;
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
  additionalUserInfo: { isNewUser: boolean };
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
  /** What the server writes by itself when this client's connection ends. */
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
}
export interface FileRef {
  /** The web's way: the file is in memory. */
  put(file: Blob, metadata?: FileMetadata): UploadTask;
  /** The phones' way: the file is named by its local address. */
  putFile(localUri: string, metadata?: FileMetadata): UploadTask;
}

export interface PushMessage {
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}
export interface Push {
  requestPermission(): Promise<'authorized' | 'denied' | 'provisional'>;
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  onNotificationOpenedApp(listener: (message: PushMessage) => void): Unsubscribe;
  getInitialNotification(): Promise<PushMessage | null>;
}
