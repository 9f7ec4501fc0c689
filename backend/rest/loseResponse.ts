/** For tests: the next request to this path arrives, but the connection is lost before its response. */
export const loseResponse = (path: string) => {
  const originalFetch = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const response = await originalFetch(...request);
    if (!String(request[0]).includes(path)) return response;
    globalThis.fetch = originalFetch;
    throw new TypeError('offline');
  };
};
