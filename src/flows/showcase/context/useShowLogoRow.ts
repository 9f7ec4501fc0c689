import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { isWeb } from '@/services/environment';
import { useIsInEmbeddedMode } from './useIsInEmbeddedMode';

/** Whether to show the logo over the show: in browsers, not in previews, and on phone layouts only if embedded. */
export const useShowLogoRow = () => {
  const isNested = useIsCurrentShowNested();
  const isEmbedded = useIsInEmbeddedMode();
  const isMobile = useIsMobileLayout();
  return isWeb && !isNested && (isEmbedded || !isMobile);
};
