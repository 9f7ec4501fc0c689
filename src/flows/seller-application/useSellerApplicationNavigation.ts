import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { StateSelectParams } from '@/appComponents/addresses/AddressParamList';

export type SellerApplicationParamList = {
  _getStarted: undefined;
  _accountInfo: undefined;
  _codeVerify: { onVerify: (code: string) => Promise<void>; onResendCode: () => Promise<void> };
  _personalInfo: undefined;
  _storeInfo: undefined;
  _success: undefined;
  _selectState: StateSelectParams;
};

/** Navigation of the flow's own stack. The stack has no "home" route, so going there closes the whole flow. */
export const useSellerApplicationNavigation = () =>
  useNavigation<StackNavigationProp<SellerApplicationParamList & { home: undefined }>>();
