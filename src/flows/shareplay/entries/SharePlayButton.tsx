import { Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { lazy } from '@/components/navigation/lazy';
import { useIsSharePlayAvailable } from '@/services/shareplay/useIsSharePlayAvailable';

const WiredEntryButton = lazy(() => import('./WiredEntryButton'));

/** The discovery page's share-play button. Its code isn't loaded on platforms without share-play. */
export const SharePlayButton = ({ style }: { style?: StyleProp<ViewStyle> }) =>
  useIsSharePlayAvailable() && (
    <Suspense>
      <WiredEntryButton style={style} />
    </Suspense>
  );
