export interface RuntimePermission {
  check(): Promise<boolean>;
  /** The system's own word for the answer. */
  request(): Promise<string>;
}

/** The permission as Android 13 and later have it; null on all other systems. */
export const getRuntimePermission = (): RuntimePermission | null => null;
