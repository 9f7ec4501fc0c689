import { act, renderHook } from '@testing-library/react-native';
import { BehaviorSubject, map, type Observable, Subject } from 'rxjs';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { useAutoUpdatingRef } from './useAutoUpdatingRef';
import { useBehaviorSubject } from './useBehaviorSubject';
import { useCreateObservable } from './useCreateObservable';
import { useDebouncedValue } from './useDebouncedValue';
import { useErrorState } from './useErrorState';
import { useLocalObservable } from './useLocalObservable';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('useLocalObservable unsubscribes when its dependencies change, and when the component unmounts', () => {
  const streams = { a: new Subject<number>(), b: new Subject<number>() };
  const { result, rerender, unmount } = renderHook(
    ({ name }: { name: 'a' | 'b' }) => useLocalObservable(() => streams[name], [name], 0),
    { initialProps: { name: 'a' } },
  );
  expect(result.current).toBe(0);
  act(() => streams.a.next(1));
  expect(result.current).toBe(1);
  rerender({ name: 'b' });
  expect([result.current, streams.a.observed]).toEqual([0, false]);
  unmount();
  expect(streams.b.observed).toBe(false);
});

test('useCreateObservable returns one stream, which receives each changed input', () => {
  const seen: number[] = [];
  const streams = new Set<Observable<number>>();
  const { rerender } = renderHook(
    ({ price }: { price: number }) => {
      const double$ = useCreateObservable(
        (price$: Observable<number>) => price$.pipe(map((p) => p * 2)),
        [],
        price,
      );
      streams.add(double$);
      return useLocalObservable(() => double$.pipe(map((value) => seen.push(value))), [double$]);
    },
    { initialProps: { price: 1 } },
  );
  rerender({ price: 2 });
  rerender({ price: 2 });
  expect([seen, streams.size]).toEqual([[2, 4], 1]);
});

test('useAutoUpdatingRef keeps its object as long as the new one is equal', () => {
  const { result, rerender } = renderHook(
    ({ id }: { id: string }) => useAutoUpdatingRef({ id }, isShallowEqual).current,
    {
      initialProps: { id: 'a' },
    },
  );
  const first = result.current;
  rerender({ id: 'a' });
  expect(result.current).toBe(first);
  rerender({ id: 'b' });
  expect(result.current).toEqual({ id: 'b' });
});

test('useBehaviorSubject sets the subject to a value or by an updater function', () => {
  const subject = new BehaviorSubject(1);
  const { result } = renderHook(() => useBehaviorSubject(subject));
  act(() => result.current[1](5));
  act(() => result.current[1]((count) => count + 1));
  expect(result.current[0]).toBe(6);
});

test('useDebouncedValue returns a value only when it has stopped changing', () => {
  const { result, rerender } = renderHook(
    ({ input }: { input: string }) => useDebouncedValue({ input, initialValue: '', duration: 1000 }),
    { initialProps: { input: 'a' } },
  );
  const seen: string[] = [];
  result.current[1].subscribe((value) => seen.push(value));
  act(() => jest.advanceTimersByTime(900));
  rerender({ input: 'ab' });
  act(() => jest.advanceTimersByTime(900));
  expect(result.current[0]).toBe('');
  act(() => jest.advanceTimersByTime(100));
  expect([result.current[0], seen]).toEqual(['ab', ['ab']]);
});

test('a field shows its error message only after the user has edited and left it', () => {
  const options = { allowErrorInFocusedState: false, allowErrorOnlyIfDirty: true, debounceTime: 500 };
  const { result, rerender } = renderHook(
    ({ value }: { value: string }) => useErrorState(value, 'Too short', options),
    { initialProps: { value: '' } },
  );
  const message = () => result.current.errorMsg;
  act(() => jest.advanceTimersByTime(500));
  expect(message()).toBeUndefined(); // untouched
  act(() => result.current.onFocus());
  rerender({ value: 'a' });
  act(() => jest.advanceTimersByTime(500));
  expect(message()).toBeUndefined(); // still typing
  act(() => result.current.onBlur());
  expect(message()).toBe('Too short');
  rerender({ value: 'ab' });
  expect(message()).toBeUndefined(); // not settled yet
});
