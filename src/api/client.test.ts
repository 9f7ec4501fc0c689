import { APIErrorWrapper, Configuration, ErrorWrappingMiddleware, isErrorInfo, type Middleware } from '@/api';
import { AuthApi } from './resources/AuthApi';
import { CloudflareApi } from './resources/CloudflareApi';
import { HomeFeedApi } from './resources/HomeFeedApi';
import { LandingApi } from './resources/LandingApi';
import { ListingApi } from './resources/ListingApi';
import { LiveStreamApi } from './resources/LiveStreamApi';
import { MessageApi } from './resources/MessageApi';
import { OrderApi } from './resources/OrderApi';
import { SearchApi } from './resources/SearchApi';

const api = new Configuration({ basePath: 'https://api' });
const sent = jest.spyOn(globalThis, 'fetch');
const answer = (body: string, status = 200) => sent.mockResolvedValueOnce(new Response(body, { status }));
beforeEach(() => sent.mockReset());

const json = { 'Content-Type': 'application/json' };

test('each kind of API operation sends the right request and returns the response’s value', async () => {
  const shows = new LiveStreamApi(api);
  const search = new SearchApi(api);
  const cases: [
    call: () => Promise<unknown>,
    reply: string,
    value: unknown,
    method: string,
    url: string,
    init?: object,
  ][] = [
    [
      () =>
        shows.liveStreamApiControllerCreateTwoWayStream({
          liveStreamId: 'a/b c',
          createTwoWayStreamRequest: { secondaryUserId: 'ann' },
        }),
      'not read',
      undefined,
      'POST',
      '/v1/live-streams/a%2Fb%20c:create-two-way-stream',
      { headers: json, body: '{"secondaryUserId":"ann"}' },
    ],
    [
      () => shows.liveStreamApiControllerResumeLiveStream({ liveStreamId: '7' }),
      '',
      undefined,
      'PUT',
      '/v1/live-streams/7:resume',
      { headers: json },
    ],
    [
      () => shows.liveStreamApiControllerStartLiveStream({ liveStreamId: '' }),
      '',
      undefined,
      'POST',
      '/v1/live-streams/:start',
    ],
    [
      () => shows.liveStreamApiControllerGetGatedShowPassword({ liveStreamId: '7' }),
      'open sesame',
      'open sesame',
      'GET',
      '/v1/live-streams/7:getGatedShowPassword',
    ],
    [
      () =>
        new HomeFeedApi(api).homeFeedApiControllerUndoUpvoteFeed({
          feedId: '7',
          undoUpvoteFeedRequest: { type: 'LIVE' },
        }),
      '{"extra":1}',
      { extra: 1 },
      'DELETE',
      '/v1/feeds/7:undoUpvote',
      { headers: json, body: '{"type":"LIVE"}' },
    ],
    [
      () =>
        search.searchApiControllerSearchUserOrders({
          userId: 'ann',
          pageSize: 0,
          pageNo: 1,
          groupStatus: ['master', 'customer'],
          packed: false,
          query: null,
          ids: [],
        }),
      '[]',
      [],
      'GET',
      '/v1/users/ann/orders:search?pageNo=1&pageSize=0&groupStatus=master&groupStatus=customer&packed=false',
    ],
    [
      () =>
        search.searchApiControllerSearchSellerMessages({
          sellerId: 'ann',
          sellerId2: 'bob',
          filterBy: 'all',
          pageNo: 1,
          pageSize: 2,
        }),
      '{}',
      {},
      'GET',
      '/v1/stores/ann/messages:search?pageNo=1&pageSize=2&sellerId=bob&filterBy=all',
    ],
    [
      () => search.searchApiControllerAggregateSellerUnshippedOrders(),
      '{}',
      {},
      'GET',
      '/v1/sellers/unshipped-orders:aggregate',
    ],
    [
      () => new AuthApi(api).zendeskAuthApiControllerGetRedirectionUrl({ returnTo: 'a&b' }),
      '{}',
      {},
      'GET',
      '/v1/zendesk/get-auth?return_to=a%26b',
    ],
    [
      () => new ListingApi(api).listingApiControllerGetListingDetail({ xApiKey: 'key', listingId: '7' }),
      '{}',
      {},
      'GET',
      '/v1/listings/7',
      { headers: { 'x-api-key': 'key' } },
    ],
  ];
  for (const [call, reply, value, method, url, init] of cases) {
    answer(reply);
    expect(await call()).toEqual(value);
    const request = { method, headers: {}, signal: expect.anything(), ...init };
    expect(sent).toHaveBeenLastCalledWith(`https://api${url}`, request);
  }
});

test('a file is uploaded as form data, whose content type is left to the platform', async () => {
  answer('{}');
  await new CloudflareApi(api).cloudflareApiControllerUploadCloudflareImage({ file: new Blob(['picture']) });
  const { headers, body } = sent.mock.lastCall?.[1] ?? {};
  expect(headers).toEqual({});
  expect(await ((body as FormData).get('file') as Blob).text()).toBe('picture');
});

test('a call with missing or invalid parameters fails before a request is sent', async () => {
  const pre = jest.fn();
  const watched = new Configuration({ basePath: 'https://api', middleware: [{ pre }] });
  const missing = (name: string, operation: string) =>
    `Required parameter requestParameters.${name} was null or undefined when calling ${operation}.`;
  const cases: [api: object, operation: string, parameters: object, message: string][] = [
    [
      new OrderApi(watched),
      'orderApiControllerPreviewRefund',
      { orderId: null },
      missing('orderId', 'orderApiControllerPreviewRefund'),
    ],
    [
      new OrderApi(watched),
      'orderApiControllerPreviewRefund',
      { orderId: '' },
      missing('previewRefundOrderRequest', 'orderApiControllerPreviewRefund'),
    ],
    [
      new MessageApi(watched),
      'messageApiControllerPatchVideoMessage',
      {},
      missing('messageId', 'messageApiControllerPatchVideoMessage'),
    ],
    [
      new ListingApi(watched),
      'listingApiControllerGetListingDetail',
      {},
      missing('xApiKey', 'listingApiControllerGetListingDetail'),
    ],
    [
      new SearchApi(watched),
      'searchApiControllerSearchShowEventsTickets',
      {},
      missing('pageNo', 'searchApiControllerSearchShowEventsTickets'),
    ],
    [
      new LiveStreamApi(watched),
      'liveStreamApiControllerStartLiveStream',
      { liveStreamId: '..' },
      '".." is no liveStreamId.',
    ],
    [
      new LiveStreamApi(watched),
      'liveStreamApiControllerStartLiveStream',
      { liveStreamId: '.' },
      '"." is no liveStreamId.',
    ],
  ];
  for (const [resource, operation, parameters, message] of cases) {
    const methods = resource as Record<string, (parameters: object) => Promise<unknown>>;
    await expect(methods[operation]?.(parameters)).rejects.toThrow(message);
    await expect(methods[`${operation}Raw`]?.(parameters)).rejects.toThrow(message);
  }
  expect(pre).not.toHaveBeenCalled();
  expect(sent).not.toHaveBeenCalled();
});

test('middlewares run in order, each with the result of the previous one', async () => {
  const steps: string[] = [];
  const step = (name: string): Middleware => ({
    async pre({ url, init }) {
      steps.push(`${name} before`);
      return { url: `${url}/${name}`, init };
    },
    async post({ url, response }) {
      steps.push(`${name} after`);
      return new Response(`${await response.text()} ${name}`, { headers: { url } });
    },
  });
  const shows = new LiveStreamApi(
    new Configuration({ basePath: 'https://api', middleware: [step('a'), {}, step('b')] }),
  );
  answer('reply');
  const { raw } = await shows.liveStreamApiControllerGetGatedShowPasswordRaw({ liveStreamId: '7' });
  expect(await raw.text()).toBe('reply a b');
  expect(raw.headers.get('url')).toBe('https://api/v1/live-streams/7:getGatedShowPassword/a/b');
  expect(steps).toEqual(['a before', 'b before', 'a after', 'b after']);
});

test('the configured access token is sent with every operation except public ones', async () => {
  for (const [accessToken, authorization] of [
    ['text', 'Bearer text'],
    [(scheme: string) => `for ${scheme}`, 'Bearer for bearer'],
    [() => '', undefined],
  ] as const) {
    const withToken = new Configuration({ basePath: '', accessToken });
    answer('');
    await new LiveStreamApi(withToken).liveStreamApiControllerStartLiveStream({ liveStreamId: '7' });
    expect(sent.mock.lastCall?.[1]?.headers).toEqual(authorization ? { Authorization: authorization } : {});
    answer('');
    await new LandingApi(withToken).landingApiControllerCreateLandingUser({ landingUserRequest: {} });
    expect(sent.mock.lastCall?.[1]?.headers).toEqual(json);
  }
});

test('a failed call rejects with the status, the error details and a message for the user', async () => {
  const badRequest = { '@type': 'type.googleapis.com/google.rpc.BadRequest', fieldViolations: [] };
  const errorInfo = { '@type': 'type.googleapis.com/google.rpc.ErrorInfo', reason: 'SELLER_BLOCKED' };
  const named = { status: 'ALREADY_EXISTS', message: 'Applied already', details: [badRequest, errorInfo] };
  const cases: [body: string, http: number, status: string, message: string][] = [
    [JSON.stringify({ error: named }), 409, 'ALREADY_EXISTS', 'Applied already'],
    [JSON.stringify(named), 400, 'ALREADY_EXISTS', 'Applied already'],
    ['{"statusCode":403,"message":"Forbidden resource"}', 403, 'PERMISSION_DENIED', 'Forbidden resource'],
    ['<h1>Bad gateway</h1>', 502, 'UNKNOWN', 'The server could not answer (502).'],
    ['null', 503, 'UNAVAILABLE', 'The server could not answer (503).'],
  ];
  const next = jest.fn();
  const app = new Configuration({
    basePath: '',
    middleware: [new ErrorWrappingMiddleware(), { post: next }],
  });
  for (const configuration of [app, api]) {
    for (const [body, http, status, message] of cases) {
      answer(body, http);
      const call = new LiveStreamApi(configuration).liveStreamApiControllerStartLiveStream({
        liveStreamId: '7',
      });
      const failure = await call.catch((error) => error);
      expect(failure).toBeInstanceOf(APIErrorWrapper);
      expect(failure).toMatchObject({ status, message });
      expect((failure as APIErrorWrapper).details?.filter(isErrorInfo)).toEqual(
        status === 'ALREADY_EXISTS' ? [errorInfo] : undefined,
      );
    }
  }
  expect(next).not.toHaveBeenCalled();
});

/** Never called: these lines exist only for the type checker. */
const callsThatDoNotCompile = async () => {
  const shows = new LiveStreamApi(api);
  const tokens = { liveStreamId: '7', generateTokenRequest: { deviceId: 'phone', publish: false } };
  (await shows.liveStreamApiControllerGenerateTokens(tokens)).rtc.token satisfies string;
  // @ts-expect-error: the reply has no such field
  (await shows.liveStreamApiControllerGenerateTokens(tokens)).rtm;
  // @ts-expect-error: the body is missing
  shows.liveStreamApiControllerGenerateTokens({ liveStreamId: '7' });
  // @ts-expect-error: a misspelt parameter
  shows.liveStreamApiControllerGenerateTokens({ ...tokens, gatedShowPasword: 'open sesame' });
  // @ts-expect-error: a parameter is missing
  shows.liveStreamApiControllerStartLiveStream();
  // @ts-expect-error: the operation takes nothing
  new MessageApi(api).messageApiControllerLatestUnreviewedOrders({});
  // @ts-expect-error: the order is "asc" or "desc"
  new SearchApi(api).searchApiControllerSearchUserOrders({ userId: '', pageNo: 1, pageSize: 1, order: 'up' });
};
void callsThatDoNotCompile;

test('a network error is reported as a lost connection, whatever the browser’s message', async () => {
  const cause = new TypeError('Failed to fetch');
  sent.mockRejectedValueOnce(cause);
  const call = new LiveStreamApi(api).liveStreamApiControllerResumeLiveStream({ liveStreamId: '7' });
  await expect(call).rejects.toMatchObject({
    message: expect.stringContaining('check your connection'),
    cause,
  });
});

test('a web page in the API’s place is reported as a lost connection, but plain text that is sent as HTML is a response', async () => {
  const shows = new LiveStreamApi(api);
  const answerAsHtml = (body: string) =>
    sent.mockResolvedValueOnce(
      new Response(body, { headers: { 'Content-Type': 'text/html; charset=utf-8' } }),
    );
  answerAsHtml('\n<!DOCTYPE html><title>Log in to the network</title>');
  const finish = shows.liveStreamApiControllerFinishLiveStream({ liveStreamId: '7' });
  await expect(finish).rejects.toThrow('check your connection');
  answerAsHtml('open sesame');
  expect(await shows.liveStreamApiControllerGetGatedShowPassword({ liveStreamId: '7' })).toBe('open sesame');
});

const broken = new ReadableStream({ start: (body) => body.error(new TypeError('terminated')) });
test.each([
  ['ends halfway', 'a lost connection', 200, '{"liveStreams":[{"id":"7'],
  ['fails halfway', 'a lost connection', 200, broken],
  ['never sends its body', 'a lost connection', 200, new ReadableStream()],
  ['has an error status and never sends its body', 'a refusal', 402, new ReadableStream()],
])('a response that %s is reported as %s', async (_, meaning, status, body) => {
  jest.useFakeTimers();
  sent.mockResolvedValueOnce(new Response(body, { status }));
  const ends = jest.fn();
  new LiveStreamApi(api).liveStreamApiControllerGetRecordingURLs({ liveStreamId: '7' }).catch(ends);
  await jest.advanceTimersByTimeAsync(61_000);
  const message = meaning === 'a refusal' ? 'could not answer (402)' : 'check your connection';
  expect(ends.mock.calls).toMatchObject([[{ message: expect.stringContaining(message) }]]);
  jest.useRealTimers();
});

test('a request without a response fails as a lost connection after a minute, but a file upload has no timeout', async () => {
  jest.useFakeTimers();
  sent.mockReturnValue(new Promise(() => {}));
  const ends = jest.fn();
  new LiveStreamApi(api).liveStreamApiControllerResumeLiveStream({ liveStreamId: '7' }).catch(ends);
  new CloudflareApi(api)
    .cloudflareApiControllerUploadCloudflareImage({ file: new Blob(['picture']) })
    .catch(ends);
  await jest.advanceTimersByTimeAsync(61_000);
  expect(ends.mock.calls).toMatchObject([[{ message: expect.stringContaining('check your connection') }]]);
  // A timed-out request must be aborted, or it could still be sent later. Uploads have no timeout.
  expect(sent.mock.calls.map(([, init]) => init?.signal?.aborted)).toEqual([true, undefined]);
  jest.useRealTimers();
});
