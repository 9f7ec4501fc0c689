import { StyleSheet, View } from 'react-native';
import { LiveVideoContentRendererImpl } from '@/appComponents/liveVideo/LiveVideoContentRendererImpl';
import { formatShowStartTimeLong } from '@/domain/dates/formatShowStartTimeLong';
import { type AvailableShow, availableShowId } from './AvailableShow';
import { ReplayPreview } from './ReplayPreview';
import { VideoPreview } from './VideoPreview';

interface PreviewPlayerProps {
  show: AvailableShow;
  /** Ignored for a live show. */
  shouldPlay: boolean;
  muted: boolean;
  /** Called once there is a picture. */
  onReady: () => void;
}

const startOf = (date: Date | undefined) =>
  formatShowStartTimeLong(date, {
    yesterday: true,
    today: true,
    past: true,
    showAsUpcomingAfter7Days: true,
    weekdayExtent: 'Mon',
  });

const PreviewPlayer = ({ show, ...player }: PreviewPlayerProps) => {
  const videoProps = { ...player, id: availableShowId(show), style: StyleSheet.absoluteFill };
  switch (show.type) {
    case 'liveShow':
      return (
        <View style={StyleSheet.absoluteFill}>
          <LiveVideoContentRendererImpl
            liveShow={show.currentShow}
            muted={player.muted}
            onLoad={player.onReady}
          />
        </View>
      );
    case 'replay': {
      const { id, masterPlaylist = '' } = show.currentShow.liveStream;
      return (
        <ReplayPreview
          {...player}
          liveStreamId={id}
          videoUrl={masterPlaylist}
          style={StyleSheet.absoluteFill}
        />
      );
    }
    case 'upcomingShow': {
      const { previewVideoURL, startsAt } = show.currentShow.upcomingShow;
      return (
        <VideoPreview
          {...videoProps}
          videoUrl={previewVideoURL}
          badge={startOf(startsAt?.toDate())}
          badgeType="plain"
        />
      );
    }
    case 'seller': {
      const url = show.currentShow.store.evergreenVideo?.videoURL;
      return <VideoPreview {...videoProps} videoUrl={url} badge="REEL" badgeType="promotion" />;
    }
    case 'videoClip':
      return (
        <VideoPreview {...videoProps} videoUrl={show.videoClip.videoURL} badge="CLIP" badgeType="promotion" />
      );
  }
};
export default PreviewPlayer;
