import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { isWeb } from '@/services/environment';
import { useIsInEmbeddedMode } from './useIsInEmbeddedMode';

/** Browsers show the product's name where the page has none of its own. */
export const useShowLogoRow = () => {
  const isNested = useIsCurrentShowNested();
  const isEmbedded = useIsInEmbeddedMode();
  const isMobile = useIsMobileLayout();
  return isWeb && !isNested && (isEmbedded || !isMobile);
};
