import { formatDebugLine, makeDebug } from './debug';

test.each([
  ['server time %s', [() => '12:00'], 'server time 12:00'],
  ['%d bids on %o', ['3', { id: 'a' }], '3 bids on {"id":"a"}'],
  ['launch count:', [4], 'launch count: 4'],
  ['missing %s', [], 'missing %s'],
])('formats "%s" with the values %j', (format, values, line) => {
  expect(formatDebugLine(format, values)).toBe(line);
});

test('prints if debugging is on, and does not even compute the values if it is off', () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const costly = jest.fn(() => 'value');
  makeDebug('routes', false)('%s', costly);
  expect(costly).not.toHaveBeenCalled();
  makeDebug('routes', true)('%s', costly);
  expect(log).toHaveBeenCalledWith('[routes] value');
  log.mockRestore();
});
