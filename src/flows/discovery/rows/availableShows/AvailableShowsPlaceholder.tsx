import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { DesktopPreviewLoader } from '@/flows/discovery/rows/preview/DesktopPreviewLoader';
import { AvailableShowsContentLoader } from './AvailableShowsContentLoader';

/** Placeholders for the preview on wide layouts, and for the row of sellers below it. */
export const AvailableShowsPlaceholder = (props: ContentLoaderProps) => (
  <>
    {!useIsMobileLayout() && <DesktopPreviewLoader {...props} />}
    <AvailableShowsContentLoader {...props} />
  </>
);
