/** In a test: the next request to such a path arrives, and the line drops before its answer. */
export const loseAnswer = (path: string) => {
  const answer = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    if (!String(request[0]).includes(path)) return response;
    globalThis.fetch = answer;
    throw new TypeError('offline');
  };
};
