import { useCallback } from 'react';
import type { RootStackParamList } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** Returns a function that opens the share sheet. */
export const useShare = () => {
  const navigation = useRootNavigation();
  return useCallback(
    (params: RootStackParamList['_share']) => navigation.push('_share', params),
    [navigation],
  );
};
