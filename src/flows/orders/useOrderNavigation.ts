import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { OrderStackParamList } from '@/components/navigation/routes';

export const useOrderNavigation = () => useNavigation<StackNavigationProp<OrderStackParamList>>();
