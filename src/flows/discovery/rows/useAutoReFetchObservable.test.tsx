import { act, renderHook } from '@testing-library/react-native';
import { BehaviorSubject, Observable, Subject } from 'rxjs';
import { useAutoReFetchObservable } from './useAutoReFetchObservable';

const mockIsVisible$ = new BehaviorSubject(true);
jest.mock('@/components/navigation/useIsPageVisible$', () => ({ useIsPageVisible$: () => mockIsVisible$ }));

let values$ = new Subject<string>();
let readers = 0;
const source$ = new Observable<string>((subscriber) => {
  readers++;
  const reading = values$.subscribe(subscriber);
  return () => {
    readers--;
    reading.unsubscribe();
  };
});
beforeEach(() => {
  values$ = new Subject();
});

test('a covered page keeps its last value, and stays unsubscribed until it is visible again', () => {
  const { result } = renderHook(() => useAutoReFetchObservable(source$, [], 'nothing yet'));
  expect(result.current).toBe('nothing yet');
  act(() => values$.next('first'));
  act(() => mockIsVisible$.next(false));
  expect(readers).toBe(0);
  act(() => values$.next('missed'));
  expect(result.current).toBe('first');
  act(() => mockIsVisible$.next(true));
  act(() => values$.next('second'));
  expect(result.current).toBe('second');
});

test('an error is thrown if there is no value yet, and only logged otherwise', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { result } = renderHook(() => useAutoReFetchObservable(source$, []));
  act(() => values$.next('first'));
  act(() => values$.error(new Error('down')));
  expect(result.current).toBe('first');
  expect(log).toHaveBeenCalledTimes(1);

  values$ = new Subject();
  renderHook(() => useAutoReFetchObservable(source$, []));
  expect(() => act(() => values$.error(new Error('down at first')))).toThrow('down at first');
  log.mockRestore();
});
