import { Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { lazy } from '@/components/navigation/lazy';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentSharePlaySession } from '@/services/shareplay/currentSharePlaySession$';
import { useIsSharePlayAvailable } from '@/services/shareplay/useIsSharePlayAvailable';

const EntryButton = withErrorBoundary(lazy(() => import('./EntryButton')));
const ReportShowToSession = withErrorBoundary(lazy(() => import('./ReportShowToSession')));

/** Reports the open show to the user's session. The button itself shows only on platforms with share-play. */
export const ShowcaseSharePlayButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigation = useKesNavigation();
  const show = useCurrentShow();
  const sessionId = useCurrentSharePlaySession()?.id;
  const isAvailable = useIsSharePlayAvailable();
  const open = () => {
    navigation.push('shareplay', { from: show });
    AnalyticEvents.default.sharePlayShowcaseButtonPress({ sessionId });
  };
  return (
    <Suspense>
      {sessionId && <ReportShowToSession sessionId={sessionId} />}
      {isAvailable && <EntryButton style={style} onPress={open} />}
    </Suspense>
  );
};
