import { useCallback } from 'react';
import type { RootStackParamList } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** Opens the share sheet from anywhere. */
export const useShare = () => {
  const navigation = useRootNavigation();
  return useCallback(
    (params: RootStackParamList['_share']) => navigation.push('_share', params),
    [navigation],
  );
};
