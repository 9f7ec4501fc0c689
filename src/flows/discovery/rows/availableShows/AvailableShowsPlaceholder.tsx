import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { DesktopPreviewLoader } from '@/flows/discovery/rows/preview/DesktopPreviewLoader';
import { AvailableShowsContentLoader } from './AvailableShowsContentLoader';

/** The preview's room and the strip below it. */
export const AvailableShowsPlaceholder = (props: ContentLoaderProps) => (
  <>
    {!useIsMobileLayout() && <DesktopPreviewLoader {...props} />}
    <AvailableShowsContentLoader {...props} />
  </>
);
