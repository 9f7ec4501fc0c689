import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Link } from '@/api/models/links';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { savedCampaignId$ } from '@/services/campaigns/savedCampaignId$';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { services } from '@/services/registry/services';
import { useLogin } from './useLogin';

const mockPresentLogin = jest.fn();
jest.mock('./usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('./useSafeTopNavigation', () => ({ useSafeTopNavigation: () => () => {} }));

const hub = createHub();
hub.documents.set('profiles/ann', { userType: 'normal' });
const window = provideCloud(openClient(hub));
const signIn = () => window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));

const getLink = jest.spyOn(services.linkService, 'linksApiControllerGetLink');
const executeAction = jest.spyOn(services.linkService, 'linksApiControllerExecuteAction');
executeAction.mockResolvedValue(undefined);
const link: Link = {
  type: 'CAMPAIGN',
  method: 'SMS',
  profile: { id: 'bo', firstName: 'Bo', lastName: 'Ray', avatar: 'bo.webp' },
};

const heard: unknown[] = [];
AnalyticEvents.default.addEventListener((_name, properties) => heard.push(properties));
const showLogin = () => {
  const callbacks = { onLogin: jest.fn(), onLoggedIn: jest.fn() };
  const { result } = renderHook(() => useLogin(callbacks), { wrapper: ServiceFactoryProvider });
  return { login: result.current.login, ...callbacks };
};

test('a campaign link shows the sign-in as an invitation, and its action runs after the sign-in', async () => {
  savedCampaignId$.next('LINK1');
  getLink.mockResolvedValue(link);
  const { login, onLogin, onLoggedIn } = showLogin();
  mockPresentLogin.mockRejectedValueOnce(new CancelError('login ended'));
  await act(() => login({ proactively: false }));
  expect(mockPresentLogin).toHaveBeenLastCalledWith({
    headerText: "Accept Bo R.'s invitation to join Kvr",
    headerTextStyle: { fontSize: expect.any(Number), fontFamily: 'Montserrat-SemiBold' },
    avatar: 'bo.webp',
    proactively: false,
  });
  expect([onLogin.mock.calls, onLoggedIn.mock.calls, savedCampaignId$.value]).toEqual([
    [['LINK1']],
    [],
    'LINK1',
  ]);

  mockPresentLogin.mockImplementation(signIn);
  getLink.mockRejectedValue(new Error('offline'));
  await act(() => login());
  expect(mockPresentLogin).toHaveBeenLastCalledWith({});
  expect(onLoggedIn.mock.calls).toEqual([['LINK1']]);
  await waitFor(() => expect(executeAction.mock.calls.map(([{ linkId }]) => linkId)).toEqual(['LINK1']));
  expect(heard).toEqual([{ campaign_id: 'LINK1', uid: 'ann' }]);
});
