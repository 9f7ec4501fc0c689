import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { WalletParamList } from './WalletParamList';

export const useWalletNavigation = () => useNavigation<StackNavigationProp<WalletParamList>>();
