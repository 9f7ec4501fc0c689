import { hideQueries } from './hideQueries';

test.each([
  ['https://kestrix.example/debugPanel?password=x#y', 'https://kestrix.example/debugPanel'],
  ['GET /v1/links?token=x failed', 'GET /v1/links failed'],
  ['?token=x', ''],
  ['What? No.', 'What? No.'],
  [
    { spans: [{ url: '/a?b', count: 1 }], none: null },
    { spans: [{ url: '/a', count: 1 }], none: null },
  ],
])('%j is reported as %j', (value, expected) => {
  expect(hideQueries(value)).toEqual(expected);
});
