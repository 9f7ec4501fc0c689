import { act, renderHook } from '@testing-library/react-native';
import { useRovantaConnections } from './useRovantaConnections';

const mockService = { connectionsGet: jest.fn(), connectionsIdAvailableChannelsGet: jest.fn() };
jest.mock('@/services/postLinks/useRovantaService', () => ({ useRovantaService: () => mockService }));
const { connectionsGet: list, connectionsIdAvailableChannelsGet: reach } = mockService;

test('the connections count as active if the latest check of the first one succeeds', async () => {
  const { result } = renderHook(() => useRovantaConnections('mia'));
  const check = async () => {
    await act(result.current.fetchConnections);
    return result.current.isActive;
  };
  list.mockResolvedValue([{ id: 'first' }, { id: 'second' }]);
  reach.mockImplementation(async ({ id }) => (id === 'first' ? Promise.reject(new Error('Expired')) : []));
  expect(await check()).toBe(false);
  list.mockRejectedValueOnce(new Error('Offline'));
  expect(await check()).toBe(false);

  let failLate = (_: Error) => {};
  reach.mockResolvedValue([]).mockReturnValueOnce(new Promise((_, reject) => (failLate = reject)));
  const slowCheck = result.current.fetchConnections();
  expect(await check()).toBe(true);
  failLate(new Error('Expired'));
  await act(() => slowCheck);
  expect(result.current.isActive).toBe(true);

  list.mockResolvedValue([]);
  expect(await check()).toBeUndefined();
});
