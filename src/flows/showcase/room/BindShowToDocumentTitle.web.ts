import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { kDefaultPageTitle } from '@/components/navigation/defaultPageMeta';
import { showInfo } from '@/domain/show/showInfo';

export const BindShowToDocumentTitle = () => {
  const { title } = showInfo(useCurrentShow());
  const isNested = useIsCurrentShowNested();
  const isFocused = useIsFocused();
  const pageTitle = isNested ? undefined : [title, kDefaultPageTitle].filter(Boolean).join(' | ');
  useEffect(() => {
    if (pageTitle && isFocused) document.title = pageTitle;
  }, [pageTitle, isFocused]);
  useEffect(
    () => () => {
      // The page in front may have set its own title by now.
      if (document.title === pageTitle) document.title = kDefaultPageTitle;
    },
    [pageTitle],
  );
  return null;
};
