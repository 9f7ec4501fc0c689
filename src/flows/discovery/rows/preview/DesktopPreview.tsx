import { Suspense } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { lazy } from '@/components/navigation/lazy';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { lastingShowId } from '@/domain/show/lastingShowId';
import { ShowCaseUserInteractedContext } from '@/flows/showcase/context/ShowCaseUserInteractedContext';
import { useIsShowCasePageFocused } from '@/flows/showcase/context/useIsShowCasePageFocused';
import { AutoAdvanceArrow } from '@/flows/showcase/page/AutoAdvanceArrow';
import { TrackCurrentShow } from '@/flows/showcase/page/TrackCurrentShow';
import { useStableRef } from '@/services/observables/useStableRef';
import { loadEmbeddedShowRoom } from './loadEmbeddedShowRoom';
import { PosterUnderRoom } from './PosterUnderRoom';
import { useIsDiscoveryPageFocused } from './useIsDiscoveryPageFocused';
import { useIsLatestPreview } from './useIsLatestPreview';
import { usePreviewHeight } from './usePreviewHeight';

const EmbeddedShowRoom = lazy(loadEmbeddedShowRoom);

export interface DesktopPreviewProps {
  show?: CurrentShow;
  onLeftPressed: () => void;
  onRightPressed: () => void;
  onEnterFullScreen?: (show: CurrentShow) => void;
  onPayingChange: (isPaying: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Plays the row's selected show above it, in a complete show room with sound and comments. */
export const DesktopPreview = ({
  show,
  onLeftPressed,
  onRightPressed,
  onEnterFullScreen,
  onPayingChange,
  style,
}: DesktopPreviewProps) => {
  const height = usePreviewHeight();
  const interaction = useStableRef(() => ({ interacted$: new BehaviorSubject(false) }));
  const isPageFocused = useIsDiscoveryPageFocused();
  const isLatest = useIsLatestPreview();
  const isShowRoomOpen = useIsShowCasePageFocused();
  const isPlaying = isPageFocused && isLatest && !isShowRoomOpen;
  return (
    <ShowCaseUserInteractedContext value={interaction}>
      <View style={[styles.stage, { height }, style]}>
        <TrackCurrentShow show={show} isNested />
        {show && (
          <PosterUnderRoom show={show}>
            {isPlaying && (
              <ErrorBoundary key={lastingShowId(show)}>
                <Suspense>
                  <EmbeddedShowRoom
                    show={show}
                    onEnterFullScreen={onEnterFullScreen}
                    onPayingChange={onPayingChange}
                  />
                </Suspense>
              </ErrorBoundary>
            )}
          </PosterUnderRoom>
        )}
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Previous show"
          onPress={onLeftPressed}
          style={styles.previous}
        >
          <ChevronRightIcon width={14} height={24} fill="white" style={styles.turned} />
        </TouchableOpacity>
        <AutoAdvanceArrow
          show={show}
          onPress={onRightPressed}
          disableAutoAdvancing={show?.type === 'event' && show.asCover}
        />
      </View>
    </ShowCaseUserInteractedContext>
  );
};

const styles = StyleSheet.create({
  stage: { overflow: 'hidden', backgroundColor: 'black' },
  previous: {
    position: 'absolute',
    left: 10,
    top: '50%',
    marginTop: -32,
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
