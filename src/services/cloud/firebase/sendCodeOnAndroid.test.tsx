import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { kVerifiedSmsCode, recognisedCode$ } from '@/services/signIn/recognisedCode$';

// The package registers a fallback here that only browsers need.
jest.mock('@react-native-firebase/app/dist/module/internal/nativeModule', () => ({
  setReactNativeModule: () => {},
}));

Platform.OS = 'android';
const [ANN, BO, CAL, DEE, EVE] = [
  '+12025550101',
  '+12025550102',
  '+12025550103',
  '+12025550104',
  '+12025550105',
];

/** A fake of the package's native half and of the SDK below it. The package's own JavaScript runs on top. */
const sdk = {
  waitingFor: new Set<string>(),
  tokenFor: '',
  requests: [] as { key: string; phoneNumber: string }[],
  tell: (request: number, type: string, state: object) =>
    DeviceEventEmitter.emit('rnfb_phone_auth_state_changed', {
      appName: '[DEFAULT]',
      requestKey: sdk.requests[request]?.key,
      type,
      state,
    }),
};
const signIn = jest.fn(async (..._proof: unknown[]) => ({ user: { uid: 'ann' } }));
Object.assign(NativeModules, {
  RNFBAppModule: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    eventsNotifyReady: () => {},
    eventsAddListener: () => {},
    eventsRemoveListener: () => {},
    addListener: () => {},
    removeListeners: () => {},
  },
  RNFBAuthModule: {
    APP_LANGUAGE: { '[DEFAULT]': 'en' },
    APP_USER: {},
    addAuthStateListener: () => {},
    addIdTokenListener: () => {},
    configureAuthDomain: () => {},
    signInWithCredential: signIn,
    verifyPhoneNumber: (_app: string, phoneNumber: string, key: string, _timeout: number, anew: boolean) => {
      const isHeard = !sdk.waitingFor.has(phoneNumber) || (anew && sdk.tokenFor === phoneNumber);
      if (sdk.tokenFor !== phoneNumber) sdk.tokenFor = '';
      if (isHeard) sdk.requests.push({ key, phoneNumber });
    },
  },
});
const { getAuth } = require('@react-native-firebase/auth');
const { sendCodeOnAndroid } = require('./sendCodeOnAndroid') as typeof import('./sendCodeOnAndroid');

const ask = (phoneNumber: string) => sendCodeOnAndroid(getAuth(), phoneNumber);
/** Requests a code. The SDK then reports its message as sent, with the verification id "message N". */
const askAndSend = async (phoneNumber: string) => {
  const asking = ask(phoneNumber);
  const request = sdk.requests.length - 1;
  sdk.waitingFor.add(phoneNumber);
  sdk.tokenFor = phoneNumber;
  sdk.tell(request, 'onCodeSent', { verificationId: `message ${request}` });
  return asking;
};
const aMoment = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => {
  sdk.requests.length = 0;
  sdk.waitingFor.clear();
  signIn.mockClear();
});

test('a code that the phone reads from the text message reaches the page, which signs in with it', async () => {
  const { confirm } = await askAndSend(ANN);
  expect(recognisedCode$.value).toBe('');
  sdk.tell(0, 'onVerificationComplete', { verificationId: 'message 0', code: '123456' });
  await aMoment();
  expect(signIn).not.toHaveBeenCalled();
  expect(recognisedCode$.value).toBe('123456');
  await confirm('123456');
  expect(signIn).toHaveBeenCalledWith('[DEFAULT]', 'phone', 'message 0', '123456');
});

test.each([
  ['if no text message was sent', () => ask(ANN)],
  ['even if a text message was sent', () => askAndSend(ANN)],
])('a number that the SDK verifies automatically signs in without a code, %s', async (_name, begin) => {
  const asking = begin();
  // Here the package passes the phone number as the verification id.
  sdk.tell(0, 'onVerificationComplete', { verificationId: ANN, code: null });
  const { confirm } = await asking;
  expect(recognisedCode$.value).toBe('');
  await aMoment();
  expect(recognisedCode$.value).toBe(kVerifiedSmsCode);
  await confirm(recognisedCode$.value);
  expect(signIn).toHaveBeenCalledWith('[DEFAULT]', 'phone', null, kVerifiedSmsCode);
});

test('the code from the text message still works if the sign-in without a code has failed', async () => {
  const { confirm } = await askAndSend(ANN);
  sdk.tell(0, 'onVerificationComplete', { verificationId: ANN, code: null });
  await aMoment();
  signIn.mockRejectedValueOnce(new Error('The line is down'));
  await expect(confirm(recognisedCode$.value)).rejects.toThrow();
  await confirm('123456');
  expect(signIn).toHaveBeenLastCalledWith('[DEFAULT]', 'phone', 'message 0', '123456');
});

test('a second request sends another text message, and a code read from the first one is ignored', async () => {
  await askAndSend(ANN);
  const { confirm } = await askAndSend(ANN);
  sdk.tell(0, 'onVerificationComplete', { verificationId: 'message 0', code: '111111' });
  await aMoment();
  expect(recognisedCode$.value).toBe('');
  // The SDK stops waiting for the message, and the user types the code.
  sdk.tell(1, 'onCodeAutoRetrievalTimeout', { verificationId: 'message 1' });
  await confirm('222222');
  expect(signIn).toHaveBeenCalledWith('[DEFAULT]', 'phone', 'message 1', '222222');
});

test('a user who returns to the first of two numbers can use its code, as the SDK sends no new one', async () => {
  await askAndSend(ANN);
  await askAndSend(BO);
  const { confirm } = await ask(ANN);
  await confirm('123456');
  expect(signIn).toHaveBeenCalledWith('[DEFAULT]', 'phone', 'message 0', '123456');
  expect(sdk.requests).toHaveLength(2);
});

test('a user who has used a number’s code must wait until the SDK can send a new one to that number', async () => {
  for (const number of [DEE, EVE]) await (await askAndSend(number)).confirm('123456');
  await expect(ask(DEE)).rejects.toMatchObject({ code: 'auth/too-many-requests' });
  sdk.tell(0, 'onCodeAutoRetrievalTimeout', { verificationId: 'message 0' });
  sdk.waitingFor.delete(DEE);
  await expect(askAndSend(DEE)).resolves.toBeDefined();
});

test('a refused request rejects, and the next one succeeds', async () => {
  const asking = ask(CAL);
  sdk.tell(0, 'onVerificationFailed', { error: { code: 'too-many-requests', message: 'Blocked' } });
  await expect(asking).rejects.toMatchObject({ code: 'auth/too-many-requests' });
  await expect(askAndSend(CAL)).resolves.toBeDefined();
});

test('a request without a response times out after a minute', async () => {
  jest.useFakeTimers();
  const asking = ask(CAL).catch((failure) => failure);
  jest.advanceTimersByTime(60_000);
  expect(await asking).toMatchObject({ code: 'auth/network-request-failed' });
});
