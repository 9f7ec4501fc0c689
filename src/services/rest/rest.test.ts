import { LiveStreamApi } from '@/api/resources/LiveStreamApi';
import { type Cloud, provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { transcodeTimestamp } from './FirestoreTimestampMiddleware';
import { restConfiguration } from './restConfiguration';

const mockLog = jest.fn();
jest.mock('@/services/debug', () => ({
  makeDebug:
    () =>
    (...line: unknown[]) =>
      mockLog(...line),
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/environment', () => ({ appEnvironment: { apiEndpoint: 'https://api' } }));

const auth: { currentUser: { getIdToken(): Promise<string> } | null } = { currentUser: null };
provideCloud({ auth, Timestamp } as unknown as Cloud);
const shows = new LiveStreamApi(restConfiguration);
const sent = jest.spyOn(globalThis, 'fetch');

test('a request contains the device ID, and the user’s token while somebody is signed in', async () => {
  for (const [user, authorization] of [
    [null, {}],
    [{ getIdToken: async () => 'token-of-ann' }, { Authorization: 'Bearer token-of-ann' }],
  ] as const) {
    auth.currentUser = user;
    sent.mockResolvedValueOnce(new Response());
    await shows.liveStreamApiControllerStartLiveStream({ liveStreamId: '7' });
    expect(sent.mock.lastCall?.[1]?.headers).toEqual({ 'X-Device-ID': 'phone', ...authorization });
  }
  expect(mockLog).not.toHaveBeenCalled();
});

test('a refused request is logged without the secrets in its query', async () => {
  const refusal = { statusCode: 403, message: 'Forbidden resource', error: 'Forbidden' };
  sent.mockResolvedValueOnce(Response.json(refusal, { status: 403 }));
  const join = shows.liveStreamApiControllerJoin({ liveStreamId: '7', gatedShowPassword: 'open sesame' });
  await expect(join).rejects.toMatchObject({ status: 'PERMISSION_DENIED', message: refusal.message });
  expect(mockLog.mock.lastCall).toEqual(['%d for %s %s', 403, 'POST', 'https://api/v1/live-streams/7:join']);
});

test("timestamps in a response are converted to the database's own type", async () => {
  const moment = new Timestamp(5, 7);
  const record = {
    startedAt: { _seconds: 5, _nanoseconds: 7 },
    comments: [{ createdAt: { seconds: 5, nanoseconds: 7, type: 'firestore/timestamp/1.0' }, text: null }],
    duration: { seconds: 5, nanoseconds: 7, label: 'short' },
    warehouse: { seconds: 5, nanos: 7 },
  };
  const read = { ...record, startedAt: moment, comments: [{ createdAt: moment, text: null }] };
  expect(transcodeTimestamp(record)).toEqual(read);
  sent.mockResolvedValueOnce(Response.json(record));
  expect(await shows.liveStreamApiControllerGetRecordingURLs({ liveStreamId: '7' })).toEqual(read);
});
