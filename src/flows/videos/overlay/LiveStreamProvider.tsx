import { createContext, type PropsWithChildren, Suspense, useEffect, useMemo } from 'react';
import { BehaviorSubject } from 'rxjs';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useObservable } from '@/services/observables/useObservable';
import { useStableRef } from '@/services/observables/useStableRef';
import { sellerLiveStreamObservable } from '@/services/shows/sellerLiveStreamObservable';

type LiveStreamSubject = BehaviorSubject<LiveStream | undefined>;

const noStream = (): LiveStreamSubject => new BehaviorSubject<LiveStream | undefined>(undefined);

/** A seller's current live stream; undefined if the seller isn't live. */
export const LiveStreamContext = createContext<{ sellerId?: string; liveStream$: LiveStreamSubject }>({
  liveStream$: noStream(),
});

const LiveStreamQuery = ({ sellerId, liveStream$ }: { sellerId: string; liveStream$: LiveStreamSubject }) => {
  const liveStream = useObservable(
    () => sellerLiveStreamObservable(sellerId),
    `WiredStoreWithListingCard-live-stream-from-seller-${sellerId}`,
  );
  useEffect(() => liveStream$.next(liveStream), [liveStream, liveStream$]);
  return null;
};

export const LiveStreamProvider = ({ sellerId, children }: PropsWithChildren<{ sellerId?: string }>) => {
  const liveStream$ = useStableRef(noStream);
  const value = useMemo(() => ({ sellerId, liveStream$ }), [sellerId, liveStream$]);
  return (
    <LiveStreamContext value={value}>
      {sellerId && (
        <Suspense fallback={null}>
          <LiveStreamQuery sellerId={sellerId} liveStream$={liveStream$} />
        </Suspense>
      )}
      {children}
    </LiveStreamContext>
  );
};
