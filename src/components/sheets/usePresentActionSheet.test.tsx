import type { ActionSheetProps } from '@expo/react-native-action-sheet';
import { renderHook } from '@testing-library/react-native';
import { usePresentActionSheet } from './usePresentActionSheet';

const mockShow = jest.fn<void, Parameters<ActionSheetProps['showActionSheetWithOptions']>>();
jest.mock('@expo/react-native-action-sheet', () => ({
  useActionSheet: () => ({ showActionSheetWithOptions: mockShow }),
}));
beforeEach(() => mockShow.mockClear());

const share = { type: 'share', title: 'Share', onPress: jest.fn() };
const edit = { type: 'edit', title: 'Edit', hidden: () => true };
const block = { type: 'block', title: 'Block', danger: true };

test.each([
  { actions: [share, edit, block], options: ['Share', 'Block', 'Cancel'], cancel: 2, danger: 1 },
  {
    actions: [share, { ...block, hidden: true }],
    options: ['Share', 'Cancel'],
    cancel: 1,
    danger: undefined,
  },
])('the sheet offers $options', ({ actions, options, cancel, danger }) => {
  const { result } = renderHook(() => usePresentActionSheet({ actions, title: 'Maya' }));
  const [present, canPresent] = result.current;
  const onChosen = jest.fn();
  present(onChosen);
  expect(canPresent).toBe(true);
  expect(mockShow.mock.lastCall?.[0]).toMatchObject({ title: 'Maya', options, cancelButtonIndex: cancel });
  expect(mockShow.mock.lastCall?.[0].destructiveButtonIndex).toBe(danger);
  for (const index of [cancel, undefined, 0]) mockShow.mock.lastCall?.[1](index);
  expect(onChosen.mock.calls).toEqual([[undefined], [undefined], [share]]);
  expect(share.onPress).toHaveBeenCalled();
});

test('no sheet opens if there are no visible actions', () => {
  const { result } = renderHook(() => usePresentActionSheet({ actions: [edit] }));
  expect(result.current[1]).toBe(false);
  result.current[0]();
  expect(mockShow).not.toHaveBeenCalled();
});

test('a press event passed instead of a callback is ignored with a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { result } = renderHook(() => usePresentActionSheet({ actions: [share] }));
  const onPress = result.current[0] as (event: unknown) => void;
  onPress({ nativeEvent: {} });
  expect(warn).toHaveBeenCalledWith('usePresentActionSheet callback should ba a function');
  expect(() => mockShow.mock.lastCall?.[1](0)).not.toThrow();
});
