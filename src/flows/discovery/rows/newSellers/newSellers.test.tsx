import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import { BehaviorSubject, lastValueFrom } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import { provideCloud } from '@/services/cloud';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { NewToKestrixContentProviderV2 } from './NewToKestrixContentProviderV2';
import { useNewSellers } from './useNewSellers';

provideCloud(openClient(createHub()));
const answer = jest.fn();
const mockServices = { discoveryService: { discoveryApiControllerNewToZezozorEdazV3: answer } };
const mockIsVisible$ = new BehaviorSubject(true);
jest.mock('@/services/registry/useServiceFactory', () => ({ useServiceFactory: () => mockServices }));
jest.mock('@/components/navigation/useIsPageVisible$', () => ({ useIsPageVisible$: () => mockIsVisible$ }));
jest.mock('@/components/navigation/useOnPageReturn', () => ({ useOnPageReturn: () => {} }));

const page = (nextCursor: string | undefined, ...sellers: string[]) =>
  answer.mockResolvedValueOnce({ nextCursor, stores: sellers.map((id) => ({ id, profile: { id } })) });
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('the row loads more sellers without duplicates or blocked ones, and refreshes only while it is visible', async () => {
  jest.useFakeTimers();
  const options = { categoryRowId: 'toys', blockedUserIdSet: new Set(['bo']) };
  const row = new NewToKestrixContentProviderV2(
    mockServices as unknown as ServiceFactory,
    {} as RootNavigation,
    options,
  );
  page('second', 'ann', 'bo', 'ann', 'cy');
  const firstPage = await lastValueFrom(row.shows$);
  expect(await lastValueFrom(row.available$())).toBe(true);
  const { result } = renderHook(() => useNewSellers(firstPage, row.cursor, options));
  const sellers = () => result.current.shows.map(({ id }) => id);

  page('third', 'cy', 'bo', 'di');
  await act(async () => result.current.loadMore());
  expect(sellers()).toEqual(['ann', 'cy', 'di']);
  answer.mockRejectedValueOnce(new Error('no network'));
  await act(async () => result.current.loadMore());
  expect(sellers()).toEqual(['ann', 'cy', 'di']);

  mockIsVisible$.next(false);
  await wait(300_000);
  mockIsVisible$.next(true);
  await wait(299_000);
  page(undefined, 'eve');
  await wait(1000);
  expect(sellers()).toEqual(['eve']);
  expect(answer.mock.calls.map(([{ categoryRowId, cursor }]) => [categoryRowId, cursor])).toEqual([
    ['toys', undefined],
    ['toys', 'second'],
    ['toys', 'third'],
    ['toys', undefined],
  ]);
  jest.useRealTimers();
});
