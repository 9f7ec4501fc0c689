/*
 * Configures the viewer list to offer a show's earlier two-way calls, newest first. Each row is a
 * call record, with the times of the call as its second line.
 */
import { format } from 'date-fns/format';
import { recordToViewerWithId, type TwoWayStreamRecord } from '@/domain/show/TwoWayStreamRecord';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { liveStreamDoc } from '@/services/shows/showDocuments';
import { LiveViewerSelector, type ViewerChoice } from './LiveViewerSelector';
import type { ViewerSource } from './useLiveStreamViewers';

export interface CallHistoryParams extends ViewerChoice<TwoWayStreamRecord> {
  onAvatar: (record: TwoWayStreamRecord) => void;
}

/**
 * Defined outside the component so that it stays the same object; `useLiveStreamViewers` would
 * otherwise build a new query on each render.
 */
const calledBefore: ViewerSource<TwoWayStreamRecord> = {
  query: (liveStreamId) =>
    liveStreamDoc(liveStreamId)
      .collection<TwoWayStreamRecord>('twoWayStreamRecords')
      .orderBy('createdAt', 'desc'),
  viewerOf: recordToViewerWithId,
};

/**
 * A missing time becomes an empty array, which `flatMap` drops: a call without an end shows only
 * its start, and one with neither gives '', so no second line appears.
 */
const timesOf = ({ connectedAt, endedAt }: TwoWayStreamRecord) =>
  [connectedAt, endedAt]
    .flatMap((time) => (time ? format(time.toDate(), 'yyyy-MM-dd hh:mm aaa') : []))
    .join(' - ');

/** Lets the host choose one of the viewers who have been called in this show before. */
const WiredLiveCallHistorySelectorSelectorPage = (choice: CallHistoryParams) => {
  usePageViewTracking((events) => events.sellerLiveShowCallHistorySelectViewerActionSheetViewed());
  return <LiveViewerSelector {...choice} source={calledBefore} detailOf={timesOf} />;
};
export default WiredLiveCallHistorySelectorSelectorPage;
