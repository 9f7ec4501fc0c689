/*
 * Configures the viewer list to offer the profiles now marked as watching a show. It also reports
 * the page view through the caller's callback and logs an analytics event at each selection.
 */
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { liveStreamDoc } from '@/services/shows/showDocuments';
import { LiveViewerSelector, type ViewerChoice } from './LiveViewerSelector';
import type { ViewerSource } from './useLiveStreamViewers';

export interface LiveViewerSelectorParams extends ViewerChoice<Profile> {
  onPageViewed?: (events: AnalyticEvents) => void;
}

/**
 * Kept outside the component, because the viewer query is rebuilt whenever its source is another
 * object.
 */
const watching: ViewerSource<Profile> = {
  query: (liveStreamId) =>
    liveStreamDoc(liveStreamId).collection<Profile>('viewers').where('isWatching', '==', true),
  // The rows are profiles already, so nothing needs converting.
  viewerOf: (viewer) => viewer,
};

/** Lets the user choose one of the show's current viewers. */
const WiredLiveViewerSelectorPage = ({
  onPageViewed,
  onSelectedViewer,
  ...choice
}: LiveViewerSelectorParams) => {
  const { type: showType } = useCurrentShow();
  const linkId = useCurrentShareLinkId();
  usePageViewTracking((events) => onPageViewed?.(events));
  // Takes the place of the caller's `onSelectedViewer`, which is held back from `choice`: the
  // event is logged first, then the caller is told.
  const report = () => {
    AnalyticEvents.default.catalogPurchaseFlowGiftSelectedViewer({ showType, linkId });
    onSelectedViewer?.();
  };
  return <LiveViewerSelector {...choice} source={watching} onSelectedViewer={report} />;
};
export default WiredLiveViewerSelectorPage;
