import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { kDefaultPageTitle } from '@/components/navigation/defaultPageMeta';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

export const BindShowToDocumentTitle = () => {
  const { title } = showInfo(useCurrentShow());
  const isNested = useIsCurrentShowNested();
  const [openScreens] = useBehaviorSubject(useShowCaseContext().sheetScreens$);
  const hasProduct = openScreens.includes('_listingDetail');
  const isFocused = useIsFocused();
  const pageTitle = isNested ? undefined : [title, kDefaultPageTitle].filter(Boolean).join(' | ');
  const bind = usePersistFn(() => {
    if (pageTitle && isFocused) document.title = pageTitle;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the page comes back into view
  useEffect(bind, [pageTitle, isFocused]);
  useEffect(() => {
    // An open product has set its own title. After it closes, the show's must return.
    if (!hasProduct) bind();
  }, [bind, hasProduct]);
  useEffect(
    () => () => {
      // The page in front may have set its own title by now.
      if (document.title === pageTitle) document.title = kDefaultPageTitle;
    },
    [pageTitle],
  );
  return null;
};
