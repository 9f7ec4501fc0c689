import { lazyService } from './lazyService';

class Counter {
  static made = 0;
  constructor(private count: number) {
    Counter.made++;
  }
  async add(more: number) {
    this.count += more;
    return this.count;
  }
}

test('all calls share one service object, which the first call creates', async () => {
  const load = jest.fn(async () => Counter);
  const counter = lazyService(load, 10);
  expect(load).not.toHaveBeenCalled();
  expect(await Promise.all([counter.add(1), counter.add(2)])).toEqual([11, 13]);
  expect(Counter.made).toBe(1);
  expect(counter.add).toBe(counter.add);
});

test('a service can be awaited, and the next call retries a failed load', async () => {
  const load = jest.fn(async () => Counter).mockRejectedValueOnce(new Error('offline'));
  const counter = await Promise.resolve(lazyService(load, 0));
  await expect(counter.add(1)).rejects.toThrow('offline');
  expect(await counter.add(1)).toBe(1);
});
