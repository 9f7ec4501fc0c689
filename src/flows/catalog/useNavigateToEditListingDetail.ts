import { useContext } from 'react';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useListingManagementNavigation } from './useListingManagementNavigation';

/** Opens the listing editor: within a show on the calling page's stack, elsewhere as a modal over the page. */
export const useNavigateToEditListingDetail = () => {
  const isInShow = useContext(ShowCaseNavigatorContext) !== undefined;
  const stack = useListingManagementNavigation();
  const app = useAppModalNavigation();
  return (editor: ListingEditorParams) =>
    isInShow ? stack.push('_editListingDetail', editor) : app.push('_editListing', editor);
};
