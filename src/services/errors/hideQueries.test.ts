import { hideQueries } from './hideQueries';

test.each([
  ['https://kestrix.example/debugPanel?password=x#y', 'https://kestrix.example/debugPanel'],
  ['GET /v1/links?token=x failed', 'GET /v1/links failed'],
  ['?token=x', ''],
  ['GET https://api.example/v1/user-phones/%2B12025550101', 'GET https://api.example/v1/user-phones/…'],
  ['What? No.', 'What? No.'],
  ['"/a?b" or "/c#d?e", a?b/c?d', '"/a" or "/c", a?b/c'],
  [
    { spans: [{ url: '/a?b', count: 1 }], none: null },
    { spans: [{ url: '/a', count: 1 }], none: null },
  ],
])('%j is reported as %j', (value, expected) => {
  expect(hideQueries(value)).toEqual(expected);
});

test('a photo in a data URL stays out of reports, and long texts don’t freeze the page', () => {
  const photo = '/9j/4AAQ'.repeat(250_000);
  const start = performance.now();
  expect(hideQueries({ url: `data:image/jpeg;base64,${photo}` })).toEqual({
    url: 'data:image/jpeg;base64,…',
  });
  expect(hideQueries(photo)).toBe(photo);
  // Jest's own time limit doesn't apply to code that never waits. Searching in quadratic time takes far longer.
  expect(performance.now() - start).toBeLessThan(5000);
});
