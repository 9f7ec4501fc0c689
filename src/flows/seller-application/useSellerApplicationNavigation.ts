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

/** The flow's own stack. It lacks "home", which therefore takes the place of the whole flow. */
export const useSellerApplicationNavigation = () =>
  useNavigation<StackNavigationProp<SellerApplicationParamList & { home: undefined }>>();
