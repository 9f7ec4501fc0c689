import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { kDefaultPageTitle } from '@/components/navigation/defaultPageMeta';
import { showInfo } from '@/domain/show/showInfo';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

export const BindShowToDocumentTitle = () => {
  const { title } = showInfo(useCurrentShow());
  const isNested = useIsCurrentShowNested();
  const [openScreens] = useBehaviorSubject(useShowCaseContext().sheetScreens$);
  // A product in the show's sheet has its own title.
  const isInFront = useIsFocused() && !openScreens.includes('_listingDetail');
  const pageTitle = isNested ? undefined : [title, kDefaultPageTitle].filter(Boolean).join(' | ');
  useEffect(() => {
    if (pageTitle && isInFront) document.title = pageTitle;
  }, [pageTitle, isInFront]);
  useEffect(
    () => () => {
      // The page in front may have set its own title by now.
      if (document.title === pageTitle) document.title = kDefaultPageTitle;
    },
    [pageTitle],
  );
  return null;
};
