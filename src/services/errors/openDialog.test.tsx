import { Alert, AppState, type AppStateStatus } from 'react-native';
import { isDialogOpen } from './openDialog';
import { showAlert } from './showAlert';

let isOpen = false;
const closed: (() => void)[] = [];
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {
  const beneath = alert.mock.calls.at(-2);
  // As on Android: the next dialog closes the one that is open, and the app is notified a little later.
  if (isOpen) closed.push(() => beneath?.[3]?.onDismiss?.());
  isOpen = true;
});
const titles = () => alert.mock.calls.map(([title]) => title);
const press = () => {
  for (const tell of closed.splice(0)) tell();
  isOpen = false;
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
};

test('no alert is lost if it is raised in the background, or closed by the next alert', async () => {
  const listening = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'background';
  const failed = 'The upload failed';
  const over = 'The show is over';
  const answered = Promise.all([failed, over, failed, over].map((text) => showAlert(text)));
  expect(titles()).toEqual([]);

  for (const [, listener] of listening.mock.calls) (listener as (state: AppStateStatus) => void)('active');
  // Each text is shown only once. iPhones don't close a dialog for the next one, and would otherwise show each text
  // twice.
  expect(titles()).toEqual([failed, over]);
  AppState.currentState = 'active';
  const again = showAlert(over);
  press();
  expect(titles().slice(2)).toEqual([over, failed]);
  press();
  await Promise.all([answered, again]);
  expect(titles()).toHaveLength(4);
});

test('an alert that Android replaces with another one of the same text counts as read', async () => {
  AppState.currentState = 'active';
  const first = showAlert('The upload failed');
  AppState.currentState = 'background';
  const later = ['The upload failed', 'The show is over'].map((text) => showAlert(text));
  const listening = jest.mocked(AppState.addEventListener).mock.calls;
  for (const [, listener] of listening.slice(-2)) (listener as (state: AppStateStatus) => void)('active');
  press();
  press();
  await Promise.all([first, ...later]);
  expect(isDialogOpen()).toBe(false);
});
