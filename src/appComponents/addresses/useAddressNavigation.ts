import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { AddressParamList } from './AddressParamList';

/** The handle of the stack around the caller, which holds the address pages. */
export const useAddressNavigation = () => useNavigation<StackNavigationProp<AddressParamList>>();
