import { act, renderHook } from '@testing-library/react-native';
import { useUsernameTextControl } from './useUsernameTextControl';

jest.useFakeTimers();
jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => 'ada' }));

interface Question {
  validateUsername: { username: string };
}
const mockAsk = jest.fn((_question: Question) => Promise.resolve({ valid: true }));
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({
    userService: { userApiControllerValidateUsername: (question: Question) => mockAsk(question) },
  }),
}));
const asked = () => mockAsk.mock.calls.map(([{ validateUsername }]) => validateUsername.username);

const open = () => {
  mockAsk.mockClear();
  const { result } = renderHook(useUsernameTextControl);
  const type = (name: string) => act(() => result.current.onChange(name));
  const pause = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
  return { now: () => result.current, type, pause };
};

test('a username shows all its errors at once, and is sent to the server only if valid and after a pause', async () => {
  const { now, type, pause } = open();
  expect(now()).toMatchObject({ isValid: false, errorMsg: undefined, status: undefined });
  type('a!');
  expect(now().errorMsg?.split('\n')).toEqual([
    'User name must be at least 3 characters',
    expect.stringContaining('can only contain letters'),
  ]);
  await pause();
  type('a'.repeat(17));
  expect(now()).toMatchObject({ errorMsg: 'User name must be at most 16 characters', status: 'invalid' });
  type('ada_l ');
  await pause(900);
  expect(asked()).toEqual([]);
  await pause(200);
  expect(asked()).toEqual(['ada_l']);
  // The trailing space, which phones add to a suggested word, is ignored.
  expect(now()).toMatchObject({ isValid: true, status: 'valid' });
  type('ada_l');
  expect(now()).toMatchObject({ isValid: true, status: 'valid', errorMsg: undefined });
  await pause();
  expect(asked()).toEqual(['ada_l']);
});

test('the error about a taken name or a failed check disappears on the next key, and the name is checked again', async () => {
  const { now, type, pause } = open();
  mockAsk.mockResolvedValueOnce({ valid: false }).mockRejectedValueOnce(new Error('down'));
  type('marcus');
  await pause();
  expect(now()).toMatchObject({ isValid: false, errorMsg: expect.stringContaining('taken') });
  type('marcu');
  expect(now().errorMsg).toBeUndefined();
  type('marcus');
  await pause();
  expect(now().errorMsg).toBe('Error while checking user name availability');
  type('marcus_');
  type('marcus');
  await pause();
  expect(now()).toMatchObject({ isValid: true, errorMsg: undefined });
});

test('a late response about an earlier name is ignored', async () => {
  const { now, type, pause } = open();
  let answerLate = (_answer: { valid: boolean }) => {};
  mockAsk.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  type('marcus');
  await pause();
  expect(now().status).toBe('loading');
  type('marcus2');
  await pause();
  expect(now()).toMatchObject({ isValid: true, status: 'valid' });
  await act(async () => answerLate({ valid: false }));
  expect(now()).toMatchObject({ isValid: true, status: 'valid', errorMsg: undefined });
});
