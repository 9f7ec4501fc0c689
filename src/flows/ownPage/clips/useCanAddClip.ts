import { useHasPage } from '@/components/navigation/useHasPage';
import { useIsKesClipsFeatureEnabled } from '@/services/publicConfig/useIsKesClipsFeatureEnabled';

export const useCanAddClip = () => {
  const isEnabled = useIsKesClipsFeatureEnabled();
  const hasPage = useHasPage();
  return isEnabled && hasPage('createKesClip');
};
