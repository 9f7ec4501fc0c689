import { memo, type PropsWithChildren } from 'react';
import { useAppFonts } from '@/components/look/useAppFonts';
import { LaunchTrackEndSpan } from './launchSpans';
import { beginLaunchTrackingSpan } from './launchTracker';

export const EnsureFontLoaded = memo(({ children }: PropsWithChildren) => {
  if (useAppFonts()) return <LaunchTrackEndSpan name="fonts">{children}</LaunchTrackEndSpan>;
  beginLaunchTrackingSpan('fonts');
  return null;
});
