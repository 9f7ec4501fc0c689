import { memo } from 'react';
import { View } from 'react-native';
import { catchError, concat, type Observable, of, skip, switchMap, take } from 'rxjs';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { DiscoveryContentProviderBase } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { useDiscoveryContentLoader } from '@/flows/discovery/rows/loaders/useDiscoveryContentLoader';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

/** A row that can't tell whether it has anything has nothing, until its next refresh. */
const availability$ = (provider: DiscoveryContentProviderBase): Observable<boolean> =>
  provider.available$().pipe(
    catchError((failure, again$) => {
      onErrorIgnore(failure);
      const nextRefresh$ = provider.refreshSignal$.pipe(skip(1), take(1));
      return concat(of(false), nextRefresh$.pipe(switchMap(() => again$)));
    }),
  );

interface RendererProps {
  provider: DiscoveryContentProviderBase;
  containerWidth: number;
}

const Row = ({ provider, containerWidth }: RendererProps) => {
  const { rpx } = useResponsiveContext();
  const { simulateLoadingState } = useDiscoveryContentLoader();
  const isAvailable = useLocalObservable(() => availability$(provider), [provider]);
  if (isAvailable === undefined || simulateLoadingState)
    return <View style={{ marginBottom: rpx(15) }}>{provider.renderContentLoader({ containerWidth })}</View>;
  return isAvailable ? provider.renderContent() : null;
};

/** One row of a discovery page: its placeholder first, then its content, or nothing at all. */
export const WiredDiscoveryContentProviderRenderer = memo(withErrorBoundary(Row));
