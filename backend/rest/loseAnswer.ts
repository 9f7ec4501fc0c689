/** For tests: the next request to this path arrives, but the connection is lost before its response. */
export const loseAnswer = (path: string) => {
  const answer = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    if (!String(request[0]).includes(path)) return response;
    globalThis.fetch = answer;
    throw new TypeError('offline');
  };
};
