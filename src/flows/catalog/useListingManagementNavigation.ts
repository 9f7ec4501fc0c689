import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ListingManagementParamList } from './ListingManagementParamList';

/** Navigation of the stack around the calling page: a show's action sheet, or the editor's own. */
export const useListingManagementNavigation = () =>
  useNavigation<StackNavigationProp<ListingManagementParamList>>();
