import { createRestartPolicy } from './createRestartPolicy';
import { createUpdatePolicy } from './createUpdatePolicy';
import { otaUpdatesLogs } from './otaUpdatesLogs';
import { isStoreVersionNewer, isVersionMatchingTarget } from './versions';

jest.mock('./buildRevision', () => ({ buildRevision: { current: 'f61', code: 42 } }));

it.each([
  ['3.61.2', true],
  ['>=3.61.5', false],
  ['~3.61.0', true],
  ['=3.61.4', true],
  ['==3.61.4', true],
  ['3.61', true],
  ['3.61.0-3.61.4', true],
  ['3.61.0, 3.61.3', false],
  ['>3.61.4', false],
  ['<3.61.5', true],
  ['3.60.0', false],
  ['3.60.0-3.62.0', false],
  ['3.61.0-abc', false],
  ['', true],
])('version 3.61.4 matches the target "%s": %s', (target, expected) => {
  expect(isVersionMatchingTarget('3.61.4', target)).toBe(expected);
});

it.each([
  ['3.61.2', '3.62', true],
  ['3.61.2', '3.61', false],
  ['3.61', '3.61.1', false],
  ['3.61.2', '', false],
  ['3.61.2', 'soon', false],
])('for the app version %s, the store version "%s" is newer: %s', (native, store, expected) => {
  expect(isStoreVersionNewer(native, store)).toBe(expected);
});

const openPolicy = (properties: object) => {
  const manifest = { extra: { expoClient: { extra: { targetVersion: '3.61.0', ...properties } } } };
  const client = {
    check: jest.fn(async () => ({ isAvailable: true, manifest })),
    fetch: jest.fn(async () => ({ isNew: true, manifest })),
    reload: jest.fn(async () => {}),
  };
  return { client, ...createUpdatePolicy(client, '3.61.4') };
};

it.each([
  [{}, 1],
  [{ immediateUntil: '43' }, 1],
  [{ immediateUntil: 42 }, 0],
  [{ immediateUntil: 'soon' }, 0],
  [{ applyUpdate: 'onBackground' }, 0],
  [{ targetVersion: '3.62.0' }, 0],
  [{ targetVersion: undefined }, 0],
])('an update with %j causes this number of immediate restarts: %d', async (properties, restarts) => {
  const { client, checkForUpdate } = openPolicy(properties);
  await Promise.all([checkForUpdate(), checkForUpdate()]);
  expect(client.reload).toHaveBeenCalledTimes(restarts);
  expect(client.check).toHaveBeenCalledTimes(1);
});

it('an update that need not restart the app at once is reported as waiting, even after a failed check', async () => {
  const { client, checkForUpdate, isWaiting } = openPolicy({ applyUpdate: 'onBackground' });
  client.check.mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(console, 'error').mockImplementation();
  await checkForUpdate();
  expect(otaUpdatesLogs[0]).toBe('error check for updates: offline');
  expect(isWaiting()).toBe(false);
  await checkForUpdate();
  expect(isWaiting()).toBe(true);
  expect(client.reload).not.toHaveBeenCalled();

  for (let pass = 0; pass < 12; pass++) await checkForUpdate();
  expect(otaUpdatesLogs).toHaveLength(20);
});

type Policy = ReturnType<typeof createRestartPolicy>;
const nothing = () => {};
const openLink = (policy: Policy) => policy.onLink();
const leave = (policy: Policy) => {
  for (const state of ['inactive', 'background'] as const) void policy.onAppState(state);
};

interface Return {
  isDue?: boolean;
  isAtRest?: boolean;
  before?: (policy: Policy) => void;
  after?: (policy: Policy) => void;
}
it.each<[string, number, Return, boolean]>([
  ['returns after a long time', 6, {}, true],
  ['returns after a minute', 1, {}, false],
  ['already has the newest version', 6, { isDue: false }, false],
  ['left a checkout open to pay in another app', 6, { isAtRest: false }, false],
  ['returns through a link', 6, { before: openLink }, false],
  ['returns through a notification that is reported a little later', 6, { after: openLink }, false],
  ['leaves again at once', 6, { after: leave }, false],
])(
  'the app restarts for a user who %s: %s',
  async (_, minutes, { isDue = true, isAtRest = true, before = nothing, after = nothing }, restarts) => {
    jest.useFakeTimers();
    const restart = jest.fn(async () => {});
    const policy = createRestartPolicy({ isDue: () => isDue, isAtRest: () => isAtRest, restart });
    leave(policy);
    await jest.advanceTimersByTimeAsync(minutes * 60_000);
    before(policy);
    const isRestarting = policy.onAppState('active');
    after(policy);
    await jest.advanceTimersByTimeAsync(1000);
    expect(await isRestarting).toBe(restarts);
    expect(restart).toHaveBeenCalledTimes(restarts ? 1 : 0);
    jest.useRealTimers();
  },
);
