/*
 * Shows the user's watchlist as a row of shows, each of which opens together with the whole list
 * it belongs to.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useOpenShow } from '@/appComponents/commonActions/useOpenShow';
import { ShowItem } from '@/flows/ownPage/shows/ShowItem';
import { useObservable } from '@/services/observables/useObservable';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { currentUserWatchList$ } from './currentUserWatchList$';
import { Section } from './Section';
import { SectionRow } from './SectionRow';

const LONGEST_LIST = 50;

/** The shows on the user's watchlist. Renders nothing if there are none, so it suspends until that is known. */
export const MyWatchList = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const openShow = useOpenShow();
  const userId = useCurrentUserId();
  // The key contains the user's id, so that one user's watchlist isn't mistaken for another's
  // after a change of account.
  const shows = useObservable(() => currentUserWatchList$(LONGEST_LIST), `own-watch-list-${userId}`);
  // Unlike the badges, an empty watchlist hides its title too. This return has to stay below the
  // hooks.
  if (!shows.length) return null;
  return (
    <Section title={`My Watchlist (${shows.length})`} style={style}>
      <SectionRow
        data={shows}
        keyExtractor={({ upcomingShow }) => upcomingShow.id}
        renderItem={({ item }) => <ShowItem itemData={item} onOpenShow={() => openShow(item, shows)} />}
      />
    </Section>
  );
};
