export interface RuntimePermission {
  check(): Promise<boolean>;
  /** Resolves to the system's own result, such as "granted". */
  request(): Promise<string>;
}

/** The runtime permission for notifications, which only Android 13 and later have; null on all other systems. */
export const getRuntimePermission = (): RuntimePermission | null => null;
