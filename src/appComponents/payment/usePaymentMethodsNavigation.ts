import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { PaymentParamList } from './PaymentParamList';

/** The navigation of the surrounding stack, which must contain `PaymentMethodScreens`. */
export const usePaymentMethodsNavigation = () => useNavigation<StackNavigationProp<PaymentParamList>>();
