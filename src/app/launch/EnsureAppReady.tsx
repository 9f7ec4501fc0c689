import { memo, type PropsWithChildren } from 'react';
import { EnsureFirebaseInitialized } from './EnsureFirebaseInitialized';
import { EnsureFontLoaded } from './EnsureFontLoaded';

/** One wait after the other: nothing below shows before the last one is over. */
export const EnsureAppReady = memo(({ children }: PropsWithChildren) => (
  <EnsureFontLoaded>
    <EnsureFirebaseInitialized>{children}</EnsureFirebaseInitialized>
  </EnsureFontLoaded>
));
