import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { profileShowGridMetrics } from './profileShowGridMetrics';

/** Sizes of the tiles in a profile's tabs, which depend on the page's width. */
export const useProfileShowGridMetrics = () => {
  const { rpx } = useResponsiveContext();
  return profileShowGridMetrics(useProfileContext().containerWidth, rpx);
};
