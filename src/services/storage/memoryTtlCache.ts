interface Entry {
  value: unknown;
  expiresAt: number;
}
const entries = new Map<string, Entry>();

/** Keeps small responses of the server in memory, so that a page can show them immediately. */
export const memoryTtlCache = {
  get: <Value>(key: string): Value | undefined => {
    const entry = entries.get(key);
    if (!entry) return;
    if (Date.now() < entry.expiresAt) return entry.value as Value;
    entries.delete(key);
  },
  put: (key: string, value: unknown, ttlMs = Number.POSITIVE_INFINITY) =>
    void entries.set(key, { value, expiresAt: Date.now() + ttlMs }),
};
