import { useRootNavigation } from '@/components/navigation/useRootNavigation';

export const useReturnToFirstPage = () => {
  const navigation = useRootNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.popToTop();
  };
};
