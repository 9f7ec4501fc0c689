/*
 * Builds a mixed list of videos from sample data and offers a button for each that opens the
 * vertical player at that entry. `useVideos` turns a store, a replay, the active streams and an
 * upcoming show into the common `AnyVideo` shape, with `ofShow` supplying the fields that shows
 * have in common. The player gets the whole list and an index, so it can move on from the chosen
 * video.
 */
import { Button } from '@/components/buttons/Button';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Store } from '@/domain/show/Store';
import { showInfo } from '@/domain/show/showInfo';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { BothStyles } from './BothStyles';
import { KitGroup } from './KitGroup';
import { useSamples } from './useSamples';

/**
 * The type is part of the key because one stream can be in the list both as a replay and as a live
 * show, and the id alone would then occur twice.
 */
const ofShow = (show: CurrentShow) => {
  const { identifier, title, background, seller, relevantDate } = showInfo(show);
  return {
    key: `${show.type}-${identifier}`,
    id: identifier,
    videoTitle: title,
    thumbnailURL: background,
    author: seller,
    startsAt: relevantDate,
  };
};

/** Sample videos of each kind, and a show that no longer exists. */
const useVideos = (): AnyVideo[] => {
  const streams = useSamples<LiveStream>('liveStreams');
  // Takes the first show that has a preview, since the entry below needs a video to play.
  const upcoming = useSamples<UpcomingShow>('upcomingShows').find((show) => show.previewVideoURL);
  const store = useSamples<Store>('stores').find(({ evergreenVideo }) => evergreenVideo?.videoURL);
  const replay = streams.find(({ masterPlaylist }) => masterPlaylist);
  // May be empty: unlike the other samples, live shows are not required, and their entries are
  // then simply absent.
  const live = streams.filter((stream) => showInfo(CurrentShow.LiveShow.create(stream)).isActive);
  // Until the three required samples are there the list is empty and no buttons appear.
  if (!upcoming || !store || !replay) return [];
  return [
    {
      key: 'clip',
      id: 'clip',
      clipId: 'clip',
      type: AnyVideoType.Clips,
      author: store.profile,
      videoTitle: store.name,
      videoURL: store.evergreenVideo?.videoURL,
      thumbnailURL: store.evergreenVideo?.previewImageURL,
    },
    {
      ...ofShow(CurrentShow.Replay.create(replay)),
      type: AnyVideoType.LiveReplay,
      liveStreamId: replay.id,
      masterPlaylist: replay.masterPlaylist ?? '',
    },
    ...live.map((stream) => ({
      ...ofShow(CurrentShow.LiveShow.create(stream)),
      type: AnyVideoType.LiveStream,
      liveStreamId: stream.id,
    })),
    {
      ...ofShow(CurrentShow.UpcomingShow.create(upcoming)),
      type: AnyVideoType.UpcomingShow,
      upcomingShowId: upcoming.id,
      videoURL: upcoming.previewVideoURL,
    },
    { key: 'gone', id: 'gone', type: AnyVideoType.UpcomingShow, upcomingShowId: 'gone' },
  ];
};

/**
 * The index of a button is also the position in the list handed to the player, because both come
 * from the same `videos` array. The title is only the type, so entries of the same type look alike
 * and are told apart by their order.
 */
const Videos = () => {
  const navigation = useRootNavigation();
  const videos = useVideos();
  return (
    <BothStyles>
      <KitGroup title="The vertical player">
        {videos.map(({ key, type }, index) => (
          <Button
            key={key}
            title={type}
            onPress={() => navigation.push('_anyVideoClips', { source: { type: 'list', videos }, index })}
          />
        ))}
      </KitGroup>
    </BothStyles>
  );
};
export default Videos;
