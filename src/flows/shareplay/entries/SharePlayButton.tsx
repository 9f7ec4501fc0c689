import { Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { lazy } from '@/components/navigation/lazy';
import { useIsSharePlayAvailable } from '@/services/shareplay/useIsSharePlayAvailable';

const WiredEntryButton = lazy(() => import('./WiredEntryButton'));

/** The discovery page's way into share-play. Where there is none, nothing is loaded. */
export const SharePlayButton = ({ style }: { style?: StyleProp<ViewStyle> }) =>
  useIsSharePlayAvailable() && (
    <Suspense>
      <WiredEntryButton style={style} />
    </Suspense>
  );
