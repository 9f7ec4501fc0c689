import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { profileShowGridMetrics } from './profileShowGridMetrics';

/** How the tiles of a profile's tabs share the page's width. */
export const useProfileShowGridMetrics = () => {
  const { rpx } = useResponsiveContext();
  return profileShowGridMetrics(useProfileContext().containerWidth, rpx);
};
