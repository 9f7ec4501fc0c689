import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';

/** The navigation of the stack that holds the purchase screens: a show's sheet, a profile or a product's page. */
export const usePurchaseNavigation = () => useNavigation<StackNavigationProp<ShowCaseActionParamList>>();
