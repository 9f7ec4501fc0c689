import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { PromoCodeParamList } from './PromoCodeParamList';

/** The stack in which the calling page stands: the settings, a show's sheet, a profile or a product's page. */
export const usePromoCodeNavigation = () => useNavigation<StackNavigationProp<PromoCodeParamList>>();
