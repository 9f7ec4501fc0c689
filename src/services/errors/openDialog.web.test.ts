import { CancelError } from './CancelError';
import { onErrorAlert } from './onErrorAlert';
import { showAlert } from './showAlert';

const alert = jest.spyOn(window, 'alert').mockReturnValue();
const confirm = jest.spyOn(window, 'confirm');

test.each([
  ['Delete', true],
  ['Cancel', false],
])('the button "%s" runs if the browser’s confirm dialog returns %p', async (expected, answer) => {
  confirm.mockReturnValueOnce(answer);
  const pressed: string[] = [];
  const button = (text: string, style?: 'cancel' | 'destructive') => ({
    text,
    style,
    onPress: () => pressed.push(text),
  });
  await showAlert('Delete this?', 'It is gone for good.', [
    button('Delete', 'destructive'),
    button('Cancel', 'cancel'),
  ]);
  expect(pressed).toEqual([expected]);
  expect(confirm).toHaveBeenLastCalledWith('Delete this?\n\nIt is gone for good.');
});

test('an error shows its message in an alert, and a cancelled action shows none', async () => {
  await Promise.reject(new CancelError('login ended')).catch(onErrorAlert);
  expect(alert).not.toHaveBeenCalled();
  const finished = jest.fn();
  await Promise.reject(new Error('Sold out')).catch(onErrorAlert).finally(finished);
  await Promise.reject(undefined).catch(onErrorAlert);
  expect(alert.mock.calls).toEqual([['Sold out'], ['Something went wrong. Please try again.']]);
  expect(finished).toHaveBeenCalled();
});

test('an alert raised while the browser is leaving the page is shown only if the page stays', async () => {
  alert.mockClear();
  jest.useFakeTimers();
  window.dispatchEvent(new Event('beforeunload'));
  const read = showAlert('The line was lost');
  jest.advanceTimersByTime(4000);
  window.dispatchEvent(new Event('beforeunload'));
  jest.advanceTimersByTime(4000);
  expect(alert).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  await read;
  await showAlert('Sold out');
  expect(alert.mock.calls).toEqual([['The line was lost'], ['Sold out']]);
});
