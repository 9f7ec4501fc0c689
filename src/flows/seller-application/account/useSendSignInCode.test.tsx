import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { APIErrorWrapper } from '@/api/errors';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { services } from '@/services/registry/services';
import { useSendSignInCode } from './useSendSignInCode';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const mockNavigation = { push: jest.fn(), replace: jest.fn(), popTo: jest.fn() };
const { push, replace, popTo } = mockNavigation;
jest.mock('@/flows/seller-application/useSellerApplicationNavigation', () => ({
  useSellerApplicationNavigation: () => mockNavigation,
}));
const mockApplication = {
  form: { value: { countryCode: '+1', mobile: '2025550151' }, update: { sellerCode: jest.fn() } },
  reCaptchaContainerId$: new BehaviorSubject('captcha'),
};
jest.mock('@/flows/seller-application/SellerApplicationContext', () => ({
  useSellerApplicationContext: () => mockApplication,
}));

const hub = createHub();
provideCloud(openClient(hub));
routeFetchToHub(hub);

const openCodePage = async (readLast: () => Promise<{ data?: { status: ApplicationStatus } }>) => {
  jest.spyOn(Alert, 'alert').mockImplementation();
  jest
    .spyOn(services.userService, 'userApiControllerGetLatestAppSellerApplication')
    .mockImplementation(readLast as never);
  hub.accounts.put({ uid: 'ann', phoneNumber: '+12025550151' });
  hub.documents.set('profiles/ann', { username: 'ann', userType: 'normal' });
  const { result } = renderHook(useSendSignInCode, { wrapper: ServiceFactoryProvider });
  await act(() => result.current());
  replace.mockClear();
  popTo.mockClear();
  return push.mock.lastCall?.[1].onVerify;
};
const failWith = (status: string) => () => Promise.reject(new APIErrorWrapper(status, 'Not now'));

const { Submitted, Rejected } = ApplicationStatus;
test.each([
  ['is being reviewed', async () => ({ data: { status: Submitted } }), popTo, 'home'],
  ['was rejected', async () => ({ data: { status: Rejected } }), replace, '_personalInfo'],
  ['can’t be read', failWith('PERMISSION_DENIED'), replace, '_personalInfo'],
])('a user whose last application %s goes on to the right page', async (_, readLast, go, page) => {
  const verify = await openCodePage(readLast);
  await act(() => verify(hub.accounts.lastSmsCode('+12025550151')));
  expect(go.mock.calls).toEqual([[page]]);
});

test('a user who gets a server error after the sign-in can retry with the same code', async () => {
  const readLast = jest.fn(async () => ({})).mockImplementationOnce(failWith('INTERNAL'));
  const verify = await openCodePage(readLast);
  const code = hub.accounts.lastSmsCode('+12025550151');
  await act(() => expect(verify(code)).rejects.toThrow('Not now'));
  expect(replace).not.toHaveBeenCalled();
  await act(() => verify(code));
  expect(replace.mock.calls).toEqual([['_personalInfo']]);
});
