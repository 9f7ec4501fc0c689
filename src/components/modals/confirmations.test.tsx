import { Alert, Dimensions } from 'react-native';
import { adaptiveWrapperOptions } from './adaptiveWrapperOptions';
import { setDefaultConfirmAlertOptions } from './setDefaultConfirmAlertOptions';
import { withConfirm } from './withConfirm';
import { withConfirmation } from './withConfirmation';
import { withConfirmationAsync } from './withConfirmationAsync';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => alert.mockClear());
const press = async (button: number) => {
  alert.mock.lastCall?.[2]?.[button]?.onPress?.();
  await null;
  await null;
};

test('a confirmation has default texts, and only its confirm button runs the action', async () => {
  const callback = jest.fn();
  withConfirmation(callback);
  const [title, message, buttons] = alert.mock.lastCall ?? [];
  expect([title, message]).toEqual(['Are you sure?', 'This action can not be undone']);
  expect(buttons).toMatchObject([
    { text: 'Confirm', style: 'destructive' },
    { text: 'Cancel', style: 'cancel' },
  ]);
  await press(1);
  expect(callback).not.toHaveBeenCalled();
  withConfirmation(callback, { title: 'Leave the show?', action: 'Leave' });
  expect(alert.mock.lastCall?.[0]).toBe('Leave the show?');
  expect(alert.mock.lastCall?.[2]?.[0]).toMatchObject({ text: 'Leave' });
  await press(0);
  expect(callback).toHaveBeenCalledTimes(1);

  const answer = withConfirm();
  await press(1);
  await expect(answer).resolves.toBe(false);
});

test('the texts of the buttons can be changed for the whole app, and by the caller', () => {
  const texts = () => alert.mock.lastCall?.[2]?.map(({ text, style }) => `${text}:${style}`);
  setDefaultConfirmAlertOptions({ confirmButtonText: 'Yes', cancelButtonText: 'No' });
  withConfirmationAsync({ message: 'Unpublish?' });
  expect(texts()).toEqual(['Yes:destructive', 'No:cancel']);
  withConfirmationAsync({ confirmButtonText: 'OK', confirmButtonStyle: 'default' });
  expect(texts()).toEqual(['OK:default', 'No:cancel']);
});

test('a page opens with the layout for the current window size, not for the size at app start', () => {
  const options = adaptiveWrapperOptions((isMobile) => ({ title: isMobile ? 'Phone' : 'Wide' }));
  const window = (width: number) => ({ width, height: 800, scale: 1, fontScale: 1 });
  Dimensions.set({ window: window(390), screen: window(390) });
  expect(options()).toEqual({ headerShown: false, title: 'Phone' });
  Dimensions.set({ window: window(1440), screen: window(1440) });
  expect(options()).toMatchObject({ presentation: 'transparentModal', title: 'Wide' });
});
