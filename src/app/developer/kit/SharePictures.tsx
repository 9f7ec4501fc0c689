/*
 * Renders the share image for three targets: a live show, an upcoming show and a seller's profile.
 * The samples come from three collections, are wrapped into the shapes that `ShareImageContent`
 * accepts, and are drawn in the order in which `targets` lists them.
 */
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Store } from '@/domain/show/Store';
import { showInfo } from '@/domain/show/showInfo';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { ShareImageContent } from '@/flows/sharing/ShareImageContent';
import { KitGroup } from './KitGroup';
import { useSamples } from './useSamples';

/** The pictures that the phone app posts to other apps. */
const SharePictures = () => {
  // Picks the first stream that counts as active, not simply the first one.
  const live = useSamples<LiveStream>('liveStreams')
    .map(CurrentShow.LiveShow.create)
    .find((show) => showInfo(show).isActive);
  const [upcoming] = useSamples<UpcomingShow>('upcomingShows');
  const [store] = useSamples<Store>('stores');
  // Stands after all the hooks, so their order is the same whether or not the samples are there.
  // One missing sample hides the whole group.
  if (!live || !upcoming || !store) return null;
  const targets: Record<string, SharingTarget> = {
    live: { type: 'show', show: live },
    upcoming: { type: 'show', show: CurrentShow.UpcomingShow.create(upcoming) },
    seller: { type: 'profile', profile: { ...store.profile, id: store.id }, store },
  };
  return (
    <KitGroup title="What apps get that take no links">
      {Object.entries(targets).map(([name, target]) => (
        <ShareImageContent key={name} shareTarget={target} />
      ))}
    </KitGroup>
  );
};
export default SharePictures;
