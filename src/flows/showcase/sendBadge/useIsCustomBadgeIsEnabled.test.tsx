import { act, renderHook } from '@testing-library/react-native';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { services } from '@/services/registry/services';
import { useIsCustomBadgeIsEnabled } from './useIsCustomBadgeIsEnabled';

const ask = jest.spyOn(services.userService, 'userApiControllerGetFeatures');

/** Opens and closes a menu, and returns the first and the last value. Each menu sends its own request. */
const openMenu = async () => {
  const answers: boolean[] = [];
  const { unmount } = renderHook(() => answers.push(useIsCustomBadgeIsEnabled('host', true)), {
    wrapper: ({ children }) => (
      <ObservableResourceHolderProvider namespace="user:">{children}</ObservableResourceHolderProvider>
    ),
  });
  await act(async () => {});
  unmount();
  return [answers[0], answers.at(-1)];
};

test('the last known value for custom badges is used first, and kept if the request fails', async () => {
  ask.mockResolvedValueOnce({ customBadge: true });
  expect(await openMenu()).toEqual([false, true]);
  ask.mockRejectedValueOnce(new Error('offline'));
  expect(await openMenu()).toEqual([true, true]);
  ask.mockResolvedValueOnce({});
  expect(await openMenu()).toEqual([true, false]);
  expect(ask).toHaveBeenCalledTimes(3);
});
