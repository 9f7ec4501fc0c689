import { memoryTtlCache } from './memoryTtlCache';

test('a cached value, even false, expires after its lifetime, counted from the last write', () => {
  jest.useFakeTimers();
  memoryTtlCache.put('ships free', true, 60_000);
  memoryTtlCache.put('count', 0);
  jest.advanceTimersByTime(59_000);
  memoryTtlCache.put('ships free', false, 60_000);
  jest.advanceTimersByTime(59_000);
  expect(memoryTtlCache.get('ships free')).toBe(false);
  jest.advanceTimersByTime(1000);
  expect(memoryTtlCache.get('ships free')).toBeUndefined();
  jest.advanceTimersByTime(3_600_000);
  expect(memoryTtlCache.get('count')).toBe(0);
  jest.useRealTimers();
});
