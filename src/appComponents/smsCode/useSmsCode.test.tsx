import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useExitBeforeLeaving } from '@/components/modals/useExitBeforeLeaving';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { kVerifiedSmsCode, recognisedCode$ } from '@/services/signIn/recognisedCode$';
import { SMSCodeInput } from './SMSCodeInput';
import { useSmsCode } from './useSmsCode';

jest.useFakeTimers();
const Stack = createStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const page = () => container.getCurrentRoute()?.name;

const onVerify = jest.fn(async (_code: string) => {});
let state: ReturnType<typeof useSmsCode>;
const CodePage = wrapNavigatorScreen(() => {
  state = useSmsCode({ onVerify });
  return <SMSCodeInput code={state.autoVerified ? kVerifiedSmsCode : state.code} setCode={state.setCode} />;
});
const Plain = wrapNavigatorScreen(() => null, { animation: 'none' });
let closeCard = () => {};
const Card = wrapNavigatorScreen(() => {
  ({ leave: closeCard } = useExitBeforeLeaving({ playExit: (whenPlayed) => whenPlayed() }));
  return <Stack.Navigator>{spreadScreens(Stack.Screen, { phone: Plain, code: CodePage })}</Stack.Navigator>;
});

beforeEach(() => {
  onVerify.mockReset();
  recognisedCode$.next('');
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        {spreadScreens(Stack.Screen, { phone: Plain, code: CodePage, other: Plain, card: Card })}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.dispatch(StackActions.push('code')));
});
const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('Code'), text));

test('typing the sixth digit verifies the code each time, and a refused code shows an error', async () => {
  onVerify.mockRejectedValue(new Error('Wrong. (auth/invalid-verification-code)'));
  await type('12345');
  expect(onVerify).not.toHaveBeenCalled();
  await type('123 456 7');
  expect(onVerify).toHaveBeenCalledWith('123456');
  expect(state).toMatchObject({
    code: '',
    errorMsg: 'Incorrect code. Please try again.',
    finished: false,
    loading: false,
  });

  onVerify.mockRejectedValue(new Error('Too many tries'));
  await type('12345');
  await type('123456');
  expect(state).toMatchObject({ code: '123456', errorMsg: 'Too many tries' });
  act(() => state.startAnew());
  expect(state).toMatchObject({ code: '', errorMsg: undefined });
  onVerify.mockResolvedValue();
  await type('12345');
  await type('123456');
  expect(onVerify).toHaveBeenCalledTimes(3);
  expect(state.finished).toBe(true);
});

test('a code that the phone reads is verified automatically, even while the user is typing', async () => {
  await type('12');
  await act(async () => recognisedCode$.next('123456'));
  expect(onVerify.mock.calls).toEqual([['123456']]);
});

test('a code that the phone has read is not verified again when the user finishes typing it', async () => {
  onVerify.mockReturnValue(new Promise(() => {}));
  await act(async () => recognisedCode$.next('123456'));
  // On Android, text that is typed at the same moment replaces the recognised code.
  await type('123');
  await type('123456');
  expect(onVerify).toHaveBeenCalledTimes(1);
});

test('automatic verification without a code works again after a connection error', async () => {
  onVerify.mockRejectedValueOnce(new Error('The line is down'));
  await act(async () => recognisedCode$.next(kVerifiedSmsCode));
  await act(async () => recognisedCode$.next(''));
  // The response to "Resend now." can arrive before React has rendered the empty cells.
  await act(async () => {
    state.startAnew();
    recognisedCode$.next(kVerifiedSmsCode);
  });
  expect(onVerify.mock.calls).toEqual([[kVerifiedSmsCode], [kVerifiedSmsCode]]);
});

test.each([
  ['a change to another page', () => container.dispatch(StackActions.replace('other')), 'other'],
  ["going back twice with the system's button", () => [container.goBack(), container.goBack()], 'phone'],
])(
  'with an incomplete code, %s is delayed for 2 seconds, while the cells show a verified code',
  async (_name, leave, next) => {
    await type('12');
    act(() => void leave());
    expect(state.autoVerified).toBe(true);
    expect(screen.getByLabelText('Code').props.value).toBe('******');
    act(() => jest.advanceTimersByTime(1900));
    expect(page()).toBe('code');
    act(() => jest.advanceTimersByTime(200));
    expect(page()).toBe(next);
  },
);

test('the page closes immediately with its own back button, by a pop, or with a complete code', async () => {
  const open = () => act(() => container.dispatch(StackActions.push('code')));
  state.backButtonPressed.current = true;
  act(() => container.goBack());
  expect(page()).toBe('phone');
  open();
  act(() => container.dispatch(StackActions.pop()));
  expect(page()).toBe('phone');
  open();
  await type('123456');
  act(() => container.goBack());
  expect(page()).toBe('phone');
});

test('closing the card that contains the code page takes effect immediately', () => {
  for (const name of ['card', 'code']) act(() => container.dispatch(StackActions.push(name)));
  act(closeCard);
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['phone', 'code']);
});
