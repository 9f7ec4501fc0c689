import { memo, Suspense, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ShowBadge } from '@/appComponents/badges/ShowBadge';
import { WiredEventNameSquareBadge } from '@/appComponents/badges/WiredEventNameSquareBadge';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { GiftDeclinedBanner } from './GiftDeclinedBanner';
import { RecordingMarker } from './RecordingMarker';
import { ShowNamePart } from './ShowNamePart';

/** Only the host sees that the show is being recorded. */
const isRecordedBy = (show: CurrentShow, uid: string | undefined) => {
  if (show.type !== 'liveShow' || show.liveStream.primary.userId !== uid) return false;
  const { cloudRecording, masterPlaylist } = show.liveStream;
  return !masterPlaylist && Object.values(cloudRecording ?? {}).some(({ status }) => status === 'recording');
};

/** The block at the top left of the room, with the show's badges, title and seller. */
export const ShowCaseBanner = memo(({ style, onLayout }: Pick<ViewProps, 'style' | 'onLayout'>) => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const isRecorded = isRecordedBy(show, useCurrentUserId());
  const [isCollapsed, setIsCollapsed] = useState(true);
  const { eventId } = showInfo(show);
  return (
    <View pointerEvents="box-none" style={[styles.block, { gap: rpx(5) }, style]} onLayout={onLayout}>
      <View pointerEvents="box-none" style={[styles.row, { gap: rpx(8) }]}>
        <ShowBadge show={show} isInLargeContainer upcomingShowForm="long" />
        {isRecorded && <RecordingMarker />}
      </View>
      <ShowNamePart onCollapsed={setIsCollapsed} />
      {!!eventId && isCollapsed && (
        <Suspense>
          <WiredEventNameSquareBadge eventId={eventId} />
        </Suspense>
      )}
      {show.type === 'liveShow' && (
        <Suspense>
          <GiftDeclinedBanner liveStreamId={show.liveStream.id} />
        </Suspense>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
