import { useEffect } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { kDefaultPageTitle } from '@/components/navigation/defaultPageMeta';
import { showInfo } from '@/domain/show/showInfo';

export const BindShowToDocumentTitle = () => {
  const { title } = showInfo(useCurrentShow());
  const isNested = useIsCurrentShowNested();
  useEffect(() => {
    if (isNested) return;
    document.title = [title, kDefaultPageTitle].filter(Boolean).join(' | ');
    return () => {
      document.title = kDefaultPageTitle;
    };
  }, [title, isNested]);
  return null;
};
