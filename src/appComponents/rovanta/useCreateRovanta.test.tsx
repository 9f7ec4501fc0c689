import { renderHook } from '@testing-library/react-native';
import { StoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { askToConfirm } from '@/components/modals/askToConfirm';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { useCreateRovanta } from './useCreateRovanta';

let mockProfile: PrivateProfile | undefined;
const mockNavigate = jest.fn();
const mockUpdate = jest.fn();
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/appComponents/login/usePresentLogin');
jest.mock('@/components/modals/askToConfirm');
jest.mock('@/services/session/useCurrentUserPrivateProfile', () => ({
  useCurrentUserPrivateProfile: () => mockProfile,
}));
jest.mock('@/services/session/currentUserId', () => ({ currentUserId: () => mockProfile?.id }));
jest.mock('@/services/profiles/userPrivateProfileDoc', () => ({
  userPrivateProfileDoc: () => ({ update: mockUpdate }),
}));
beforeEach(() => jest.clearAllMocks());

const finished = { onboardingFinished: true, connectionStatus: 'success' } as const;

interface Situation {
  rovanta?: PrivateProfile['rovanta'];
  isActive?: boolean;
  isSetupOnly?: boolean;
  agrees?: boolean;
}
const press = async ({ rovanta, isActive, isSetupOnly, agrees = false }: Situation) => {
  mockProfile = { id: 'mia', rovanta };
  jest.mocked(askToConfirm).mockResolvedValue(agrees);
  const storefront =
    isActive === undefined ? null : { isRovantaConnectionsActive: isActive, checkRovanta: jest.fn() };
  const { result } = renderHook(() => useCreateRovanta(isSetupOnly), {
    wrapper: ({ children }) => <StoreFrontContext value={storefront as never}>{children}</StoreFrontContext>,
  });
  await result.current();
};
const opened = () => mockNavigate.mock.calls.map(([page]) => page);

test.each<[Situation, string[]]>([
  [{ rovanta: finished }, ['createRovanta']],
  [{ rovanta: finished, isActive: true, isSetupOnly: true }, []],
  [{ rovanta: finished, isActive: false, isSetupOnly: true }, ['setupRovanta']],
  [{ rovanta: finished, isActive: false, agrees: true }, ['question', 'setupRovanta']],
  [{ isActive: false }, ['question']],
  [{ rovanta: { ...finished, connectionStatus: 'error' } }, ['setupRovanta']],
  [{ rovanta: { connectionStatus: 'success' }, isActive: true }, ['setupRovanta']],
])('with the Rovanta state %j, a press opens %j', async (situation, expected) => {
  await press(situation);
  expect([...jest.mocked(askToConfirm).mock.calls.map(() => 'question'), ...opened()]).toEqual(expected);
});

test('the form opens even if `waitingForAppSetup` cannot be cleared', async () => {
  mockUpdate.mockRejectedValue(new Error('Offline'));
  await press({ rovanta: { ...finished, waitingForAppSetup: true } });
  expect(mockUpdate).toHaveBeenCalledWith({
    'rovanta.waitingForAppSetup': false,
    'rovanta.appSetupFinished': true,
  });
  expect(opened()).toEqual(['createRovanta']);
});
