import { act, renderHook } from '@testing-library/react-native';
import { useAccountSearch } from './useAccountSearch';

const mockSearch = jest.fn();
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({ searchService: { searchApiControllerSearchAccounts: mockSearch } }),
}));
jest.mock('@/components/navigation/useOnPageReturn', () => ({ useOnPageReturn: () => {} }));
jest.useFakeTimers();

test('the account search shows the results of the latest query, even if an earlier request is still pending', async () => {
  const found: Record<string, object[]> = { zz: [{ id: 'zed' }], fern: [{ id: 'fern' }] };
  const answerTimes: Record<string, number> = { zz: 900, fern: 100 };
  mockSearch.mockImplementation(
    ({ query }) =>
      new Promise((resolve) => setTimeout(resolve, answerTimes[query], { data: { rows: found[query] } })),
  );
  const { result } = renderHook(useAccountSearch);
  const type = (text: string, pause: number) =>
    act(async () => {
      result.current.query$.next(text);
      await jest.advanceTimersByTimeAsync(pause);
    });
  await type('zz', 500);
  await type('fern ', 2000);
  expect(result.current).toMatchObject({
    settledQuery: 'fern',
    isLoading: false,
    accounts: [{ id: 'fern' }],
  });
});
