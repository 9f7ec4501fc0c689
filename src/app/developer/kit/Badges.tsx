import { ScrollView, StyleSheet, View } from 'react-native';
import { ShowBadge } from '@/appComponents/badges/ShowBadge';
import { WiredEventNameSquareBadge } from '@/appComponents/badges/WiredEventNameSquareBadge';
import { KvrSourcedBadge } from '@/components/badges/KvrSourcedBadge';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { PlainTextBadge } from '@/components/badges/PlainTextBadge';
import { showCardSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Promotion } from '@/domain/show/Promotion';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { Store } from '@/domain/show/Store';
import { showInfo } from '@/domain/show/showInfo';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { KitGroup } from './KitGroup';
import { useSamples } from './useSamples';

const kinds = (
  stream: LiveStream,
  upcoming: UpcomingShow[],
  event: ShowEvent,
  seller: Profile,
  store: Store,
) => {
  const { primary } = stream;
  const promotion: Promotion = {
    ...event,
    title: event.name,
    coverImage: event.backgroundURL,
    enabled: true,
  };
  return {
    'on air': CurrentShow.LiveShow.create(stream),
    practice: CurrentShow.LiveShow.create({ ...stream, permission: 'no-one' }),
    'green room': CurrentShow.LiveShow.create({ ...stream, primary: { ...primary, status: {} } }),
    ...Object.fromEntries(upcoming.map((show) => [show.title, CurrentShow.UpcomingShow.create(show)])),
    event: CurrentShow.Event.create(event),
    promotion: CurrentShow.Promotion.create(promotion),
    store: CurrentShow.Seller.create(seller, store),
    replay: CurrentShow.Replay.create(stream),
  };
};

const Badges = () => {
  const streams = useSamples<LiveStream>('liveStreams');
  const upcoming = useSamples<UpcomingShow>('upcomingShows');
  const events = useSamples<ShowEvent>('showEvents');
  const [profile] = useSamples<Profile>('profiles');
  const [store] = useSamples<Store>('stores');
  const [stream] = streams;
  const [event] = events;
  if (!stream || !event || !profile || !store) return null;
  const shows = Object.entries(kinds(stream, upcoming.slice(0, 4), event, profile, store));
  const avatar = stream.primary.profile.avatar;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <KitGroup title="Live">
        <LiveShowBadge />
        <LiveShowBadge shadowStyle="persist">LIVE NOW</LiveShowBadge>
        <LiveShowBadge avatar={avatar}>HAPPENING</LiveShowBadge>
        <LiveShowBadge isFollowing />
        <LiveShowBadge isFollowing conicGradient />
        <LiveShowBadge isFollowing avatar={avatar} />
      </KitGroup>
      <KitGroup title="On products, in events, plain">
        <KvrSourcedBadge />
        {events.map(({ id }) => (
          <WiredEventNameSquareBadge key={id} eventId={id} />
        ))}
        <PlainTextBadge>86 watching</PlainTextBadge>
      </KitGroup>
      <KitGroup title="Each kind of show">
        {shows.map(([kind, show]) => (
          <View key={kind} style={styles.card}>
            <KesImage
              uri={showInfo(show).background}
              resizeTo={showCardSize}
              style={StyleSheet.absoluteFill}
            />
            <ShowBadge show={show} showAvatar={kind === 'on air'} animatedLiveBadge />
          </View>
        ))}
      </KitGroup>
      <KitGroup title="In a large card">
        {upcoming.slice(0, 2).map((show) => (
          <View key={show.id} style={[styles.card, styles.large]}>
            <KesImage uri={show.coverImage} resizeTo={showCardSize} style={StyleSheet.absoluteFill} />
            <ShowBadge
              show={CurrentShow.UpcomingShow.create(show)}
              isInLargeContainer
              upcomingShowForm="long"
            />
          </View>
        ))}
      </KitGroup>
    </ScrollView>
  );
};
export default Badges;

const styles = StyleSheet.create({
  page: { padding: 24, gap: 36 },
  card: {
    width: 160,
    height: 230,
    padding: 10,
    borderRadius: 14,
    overflow: 'hidden',
    alignItems: 'flex-start',
    backgroundColor: '#222',
  },
  large: { width: 265, height: 300 },
});
