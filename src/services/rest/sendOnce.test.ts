import { APIErrorWrapper } from '@/api/errors';
import { sendOnce } from './sendOnce';

const noAccess = Object.assign(new Error('No access'), { code: 'firestore/permission-denied' });
test.each([
  ['the database denies access to earlier attempts', noAccess],
  [
    'the API denies access to earlier attempts',
    new APIErrorWrapper('PERMISSION_DENIED', 'Forbidden resource'),
  ],
  ['the check for earlier attempts fails with a server error', new APIErrorWrapper('INTERNAL', 'Sorry')],
])(
  'if %s, the first attempt is sent, and after a lost response the user is warned before the next',
  async (name, failure) => {
    const send = jest.fn(async () => true);
    const press = () => sendOnce(name, { look: () => Promise.reject(failure), find: () => undefined, send });
    await press();
    send.mockRejectedValueOnce(new Error('offline'));
    await expect(press()).rejects.toThrow('offline');
    await expect(press()).rejects.toThrow('may have gone through');
    expect(send).toHaveBeenCalledTimes(2);
    await expect(press()).resolves.toMatchObject({ made: true, isFromEarlierTry: false });
  },
);

test.each([
  ['the connection is lost', new TypeError('offline'), false],
  ['the server fails before a payment', new APIErrorWrapper('INTERNAL', 'Sorry'), true],
])('if %s, earlier attempts can’t be checked, and nothing is sent', async (name, failure, isPayment) => {
  const send = jest.fn();
  const look = () => Promise.reject(failure);
  await expect(sendOnce(name, { look, find: () => undefined, send, isPayment })).rejects.toBe(failure);
  expect(send).not.toHaveBeenCalled();
});

test.each([
  ['a refusal', 'FAILED_PRECONDITION', false],
  ['a server error after the work was done', 'INTERNAL', true],
  ['a gateway error after the work was done', 'UNAVAILABLE', true],
  ['a gateway timeout after the work was done', 'DEADLINE_EXCEEDED', true],
])('after %s, the next attempt sends again only if nothing was created', async (_, status, isMade) => {
  const made: string[] = [];
  const send = jest.fn(async () => {
    made.push('tip');
    return 'tip';
  });
  send.mockImplementationOnce(async () => {
    if (isMade) made.push('tip');
    throw new APIErrorWrapper(status, 'Sorry');
  });
  const look = async () => [...made];
  const press = () => sendOnce(status, { look, find: (before, now) => now[before.length], send });
  await expect(press()).rejects.toThrow('Sorry');
  await press();
  expect(made).toEqual(['tip']);
});

test('the late result of a first attempt is found even if the second attempt was refused', async () => {
  const made: string[] = [];
  const send = jest.fn(async () => 'tip');
  const press = () =>
    sendOnce('late', { look: async () => [...made], find: (before, now) => now[before.length], send });
  send.mockRejectedValueOnce(new TypeError('offline'));
  await expect(press()).rejects.toThrow('offline');
  send.mockRejectedValueOnce(new APIErrorWrapper('RESOURCE_EXHAUSTED', 'Too many requests'));
  await expect(press()).rejects.toThrow('Too many requests');
  made.push('the first');
  expect(await press()).toMatchObject({ made: 'the first', isFromEarlierTry: true });
});

test('the result of an earlier attempt is still found after a check for it failed with a server error', async () => {
  const made: string[] = [];
  const send = jest.fn(async () => {
    made.push('tip');
    throw new TypeError('offline');
  });
  const look = jest.fn(async () => [...made]);
  const press = () => sendOnce('breakdown', { look, find: (before, now) => now[before.length], send });
  await expect(press()).rejects.toThrow('offline');
  look.mockRejectedValueOnce(new APIErrorWrapper('INTERNAL', 'Sorry'));
  await expect(press()).rejects.toThrow('Sorry');
  expect(await press()).toMatchObject({ made: 'tip', isFromEarlierTry: true });
  expect(made).toEqual(['tip']);
});

test('two simultaneous attempts create one result, even if the first has not been sent yet', async () => {
  const made: string[] = [];
  const press = () =>
    sendOnce('twice', {
      look: async () => [...made],
      find: (before, now) => now[before.length],
      send: async () => {
        made.push('tip');
        return 'tip';
      },
    });
  expect(await Promise.all([press(), press()])).toMatchObject([
    { made: 'tip', isFromEarlierTry: false },
    { made: 'tip', isFromEarlierTry: true },
  ]);
  await press();
  expect(made).toEqual(['tip', 'tip']);
});
