import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { PaymentParamList } from './PaymentParamList';

/** The handle of the stack around the caller, which holds the card entry. */
export const usePaymentMethodsNavigation = () => useNavigation<StackNavigationProp<PaymentParamList>>();
