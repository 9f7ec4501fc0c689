/** A browser that blocks its storage throws when `localStorage` is read, or has none. */
const isKept = () => {
  try {
    return Boolean(window.localStorage);
  } catch {
    return false;
  }
};

const createMemory = (): Storage => {
  const kept = new Map<string, string>();
  return {
    get length() {
      return kept.size;
    },
    key: (index) => [...kept.keys()][index] ?? null,
    getItem: (key) => kept.get(key) ?? null,
    setItem: (key, value) => void kept.set(key, value),
    removeItem: (key) => void kept.delete(key),
    clear: () => kept.clear(),
  };
};

// Without storage, the app and its packages keep their data in memory until the page is closed.
if (!isKept()) Object.defineProperty(window, 'localStorage', { value: createMemory() });

export {};
