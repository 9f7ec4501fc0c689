import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { PatreonParamList } from './PatreonParamList';

export const usePatreonNavigation = () => useNavigation<StackNavigationProp<PatreonParamList>>();
