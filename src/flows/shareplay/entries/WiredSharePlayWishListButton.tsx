import type { StyleProp, ViewStyle } from 'react-native';
import { catchError, EMPTY, map } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { Listing } from '@/domain/listing/Listing';
import { wishlistLink } from '@/domain/shareplay/groupWishlist';
import { showFacts } from '@/flows/shareplay/showFacts';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { docQuery, serverNow } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useCurrentSharePlaySession } from '@/services/shareplay/currentSharePlaySession$';
import { groupWishlistOf } from '@/services/shareplay/sessionDocuments';
import { AddButton } from './AddButton';

interface WishListButtonProps {
  listing: Listing;
  style?: StyleProp<ViewStyle>;
}

const MembersButton = ({ listing, style, sessionId }: WishListButtonProps & { sessionId: string }) => {
  const user = useCurrentUserProfile();
  const { showId, showUrl, showType } = showFacts(useCurrentShow());
  const listingId = listing.id;
  const wish = groupWishlistOf(sessionId).doc([user?.id, showId, listingId].join('-'));
  const isOn = useLocalObservable(
    () =>
      docQuery(wish).pipe(
        map(({ exists }) => exists),
        catchError(() => EMPTY),
      ),
    [wish.path],
    false,
  );
  if (!user) return null;

  const facts = { sessionId, listingId, showId, showType };
  const add = async () => {
    const linkUrl = wishlistLink(showUrl, listingId);
    await wish.set({ userId: user.id, user, listing, listingId, linkUrl, createdAt: serverNow });
    AnalyticEvents.default.sharePlayWishlistAdd(facts);
  };
  const remove = async () => {
    await wish.delete();
    AnalyticEvents.default.sharePlayWishlistRemove(facts);
  };
  return <AddButton on={isOn} onPress={() => (isOn ? remove() : add()).catch(onErrorAlert)} style={style} />;
};

/** For the members of a session, whether or not their platform has share-play. */
export const WiredSharePlayWishListButton = (props: WishListButtonProps) => {
  const session = useCurrentSharePlaySession();
  return session && <MembersButton {...props} sessionId={session.id} />;
};
