import { act, renderHook } from '@testing-library/react-native';
import { TolvBridge } from '@/services/native/TolvBridge';
import { useChinaUnionPaySettings } from './useChinaUnionPaySettings';

const openSettings = async () => {
  const { result } = renderHook(useChinaUnionPaySettings);
  await act(async () => {});
  const toggle = async () => {
    await act(async () => result.current.onToggleSupportsChinaUnionPay());
    return result.current.supportsChinaUnionPay;
  };
  return { result, toggle };
};

test('the switch shows the native setting, keeps it if a change fails, and is off without a bridge', async () => {
  const withoutBridge = await openSettings();
  expect(await withoutBridge.toggle()).toBe(false);

  const disable = jest.fn(async () => false).mockRejectedValueOnce(new Error('busy'));
  Object.assign(TolvBridge, {
    supportsChinaUnionPay: async () => true,
    enableChinaUnionPay: async () => true,
    disableChinaUnionPay: disable,
  });
  const { result, toggle } = await openSettings();
  expect(result.current.supportsChinaUnionPay).toBe(true);
  expect([await toggle(), await toggle(), await toggle()]).toEqual([true, false, true]);
});
