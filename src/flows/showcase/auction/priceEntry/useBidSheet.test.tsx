import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { BehaviorSubject, Subject } from 'rxjs';
import { AppModalContext, type AppModalEntry } from '@/components/modals/AppModalContext';
import { focusedShowCasePageKey$ } from '@/flows/showcase/context/focusedShowCasePageKey$';
import { sleep } from '@/services/async/sleep';
import { useBidSheet } from './useBidSheet';

const mockSheetScreens$ = new Subject<string[]>();
jest.mock('@/appComponents/showSheet/useShowCaseContext', () => ({
  useShowCaseContext: () => ({ sheetScreens$: mockSheetScreens$ }),
}));
const cards = new BehaviorSubject<AppModalEntry | null>(null);
const Room = (props: PropsWithChildren) => <AppModalContext value={cards} {...props} />;

test.each([
  ['a dialog', () => cards.next({ visible: true, _modalKey: 1 })],
  ['an offered item', () => mockSheetScreens$.next(['_sendItemConfirmation'])],
  ['a page that a link opens', () => focusedShowCasePageKey$.next(null)],
])('the open price list closes to make room for %s', async (_, come) => {
  const actionSheet = { height: makeMutable(0), offsetY: makeMutable(0) };
  const { result } = renderHook(() => useBidSheet({ button: { current: null }, actionSheet }), {
    wrapper: Room,
  });
  await act(() => sleep(0));
  act(() => result.current.open('prices'));
  await act(() => sleep(250));
  expect(result.current.content).toBe('prices');
  act(come);
  await act(() => sleep(250));
  expect(result.current.content).toBeUndefined();
});
