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
])('3.61.4 for the target "%s": %s', (target, expected) => {
  expect(isVersionMatchingTarget('3.61.4', target)).toBe(expected);
});

it.each([
  ['3.61.2', '3.62', true],
  ['3.61.2', '3.61', false],
  ['3.61', '3.61.1', false],
  ['3.61.2', '', false],
  ['3.61.2', 'soon', false],
])('application %s, store version "%s": newer %s', (native, store, expected) => {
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
])('an update with %j restarts the app at once: %d', async (properties, restarts) => {
  const { client, checkForUpdate } = openPolicy(properties);
  await Promise.all([checkForUpdate(), checkForUpdate()]);
  expect(client.reload).toHaveBeenCalledTimes(restarts);
  expect(client.check).toHaveBeenCalledTimes(1);
});

it('waits until the app has been away for long, and tries again after a failure', async () => {
  const { client, checkForUpdate, onAppState, onLink } = openPolicy({ applyUpdate: 'onBackground' });
  client.check.mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(console, 'error').mockImplementation();
  await checkForUpdate();
  expect(otaUpdatesLogs[0]).toBe('error check for updates: offline');
  const now = jest.spyOn(Date, 'now');
  const leaveFor = async (minutes: number, isBackByLink = false) => {
    await onAppState('inactive');
    await onAppState('background');
    now.mockReturnValue(Date.now() + minutes * 60_000);
    if (isBackByLink) onLink();
    await onAppState('active');
  };
  // An Android phone says so of its own photo library, too.
  await leaveFor(1);
  await leaveFor(6, true);
  expect(client.reload).not.toHaveBeenCalled();
  await leaveFor(6);
  expect(client.reload).toHaveBeenCalledTimes(1);
  now.mockRestore();

  for (let pass = 0; pass < 12; pass++) await checkForUpdate();
  expect(otaUpdatesLogs).toHaveLength(20);
});
