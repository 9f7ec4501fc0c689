import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { CancelError } from '@/services/errors/CancelError';
import { useOnPromise } from './useOnPromise';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => alert.mockClear());

const fail = (error: Error) => async (): Promise<void> => {
  throw error;
};
const declined = new Error('Your card was declined.');

test('an error is shown once and kept until the next run', async () => {
  const { result, rerender } = renderHook((action: () => Promise<unknown>) => useOnPromise(action), {
    initialProps: fail(declined),
  });
  const { onPromise } = result.current;
  await act(onPromise);
  expect(alert.mock.calls.map(([text]) => text)).toEqual([declined.message]);
  expect(result.current).toMatchObject({ loading: false, error: declined });

  let finish = (_: string) => {};
  rerender(() => new Promise<string>((resolve) => (finish = resolve)));
  expect(result.current.onPromise).toBe(onPromise);
  let run: Promise<unknown> | undefined;
  act(() => {
    run = onPromise();
  });
  expect(result.current.loading).toBe(true);
  expect(result.current.error).toBeUndefined();
  await act(async () => finish('done'));
  expect(result.current.loading).toBe(false);
  await expect(run).resolves.toBe('done');
});

test('a cancelled action shows no alert and reports no error', async () => {
  class LoginEnded extends CancelError {}
  const onError = jest.fn();
  const { result } = renderHook(() => useOnPromise(fail(new LoginEnded()), { onError }));
  await act(result.current.onPromise);
  expect(result.current).toMatchObject({ loading: false });
  expect(result.current.error).toBeUndefined();
  expect([onError, alert].map((heard) => heard.mock.calls.length)).toEqual([0, 0]);
});

test('no alert is shown if the screen handles the error itself, even if its handler throws', async () => {
  const onError = jest.fn(() => {
    throw new Error('broken screen');
  });
  const { result } = renderHook(() => useOnPromise(fail(declined), { onError }));
  await act(() => expect(result.current.onPromise()).rejects.toThrow('broken screen'));
  expect(onError).toHaveBeenCalledWith(declined);
  expect(alert).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ loading: false, error: declined });
});
