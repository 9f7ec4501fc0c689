import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { AddressParamList } from './AddressParamList';

/** The navigation of the surrounding stack, which must contain `AddressScreens`. */
export const useAddressNavigation = () => useNavigation<StackNavigationProp<AddressParamList>>();
