import { act, renderHook } from '@testing-library/react-native';
import { Alert, AppState } from 'react-native';
import { defer } from './defer';
import { memorizeWhileInFlight } from './memorizeWhileInFlight';
import { useFetch } from './useFetch';
import { useIsAppActive } from './useIsAppActive';
import { usePersistFn } from './usePersistFn';
import { usePrevious } from './usePrevious';
import { useTask } from './useTask';
import { useWatchValue } from './useWatchValue';

test('useTask returns its state, and a failure rejects for the caller and alerts the user', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  let answer = defer<string>();
  const save = jest.fn(async (name: string) => {
    if (name === 'bad') throw new Error('Not this name.');
    return answer.promise;
  });
  const { result } = renderHook(() => useTask(save, { alertError: true }));
  await act(async () =>
    expect(await result.current.request('bad').catch((e) => e.message)).toBe('Not this name.'),
  );
  expect(result.current).toMatchObject({ loading: false, error: new Error('Not this name.') });
  expect(alert.mock.lastCall?.[0]).toBe('Not this name.');

  let saved = Promise.resolve('');
  act(() => {
    saved = result.current.request('good');
  });
  expect(result.current).toMatchObject({ loading: true });
  expect(result.current.error).toBeUndefined();
  await act(async () => answer.resolve('saved'));
  expect([await saved, result.current.loading]).toEqual(['saved', false]);
  answer = defer();
});

test('useFetch fetches again when its function changes, and returns a failure as its state', async () => {
  const functions = {
    ann: jest.fn(async () => 'Ann'),
    odd: jest.fn(() => Promise.reject({ message: 'odd' })),
    none: undefined,
  };
  const { result, rerender } = renderHook(
    ({ name }: { name: keyof typeof functions }) => useFetch(functions[name]),
    {
      initialProps: { name: 'none' },
    },
  );
  expect(result.current[0]).toEqual({ status: 'loading' });
  await act(async () => rerender({ name: 'ann' }));
  await act(async () => rerender({ name: 'ann' }));
  expect(result.current[0]).toEqual({ status: 'success', result: 'Ann' });
  expect(functions.ann).toHaveBeenCalledTimes(1);
  await act(async () => rerender({ name: 'odd' }));
  expect(result.current[0]).toEqual({ status: 'error', error: new Error('odd') });
});

test('usePersistFn returns a stable function that runs the latest one, wrapped in the decorator', async () => {
  const page = defer();
  const { result, rerender } = renderHook(
    ({ load }: { load: () => Promise<void> }) => usePersistFn(load, { decorator: memorizeWhileInFlight }),
    { initialProps: { load: async () => {} } },
  );
  const first = result.current;
  const load = jest.fn(() => page.promise);
  rerender({ load });
  expect(result.current).toBe(first);
  expect(first()).toBe(first());
  expect(load).toHaveBeenCalledTimes(1);
});

test('useWatchValue reports each change together with the previous value', () => {
  const seen: unknown[] = [];
  const { result, rerender } = renderHook(
    ({ uid }: { uid?: string }) => {
      useWatchValue(uid, (before, now) => seen.push([before, now]));
      return usePrevious(uid);
    },
    { initialProps: {} },
  );
  expect(result.current).toBeUndefined();
  rerender({ uid: 'ann' });
  rerender({ uid: 'ann' });
  expect(result.current).toBe('ann');
  expect(seen).toEqual([
    [undefined, undefined],
    [undefined, 'ann'],
  ]);
});

test('useIsAppActive returns whether the app is in the foreground', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'active';
  const { result } = renderHook(() => useIsAppActive());
  expect(result.current).toBe(true);
  AppState.currentState = 'background';
  act(() => listen.mock.calls[0]?.[1]('background'));
  expect(result.current).toBe(false);
});
