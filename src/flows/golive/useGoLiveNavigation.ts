import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { GoLiveParamList } from './GoLiveParamList';

/** Navigation of the surrounding stack, which holds the pages that prepare a show. */
export const useGoLiveNavigation = () => useNavigation<StackNavigationProp<GoLiveParamList>>();
