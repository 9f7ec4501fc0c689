import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { PromoCodeParamList } from './PromoCodeParamList';

/** The navigation of the stack that holds the calling page: the settings, a show's sheet, a profile or a product. */
export const usePromoCodeNavigation = () => useNavigation<StackNavigationProp<PromoCodeParamList>>();
