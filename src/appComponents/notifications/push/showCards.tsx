import { firstValueFrom, type Observable } from 'rxjs';
import { commentCollectionRef } from '@/appComponents/currentShow/showCollections';
import { fromEvent$, fromLiveShow$, fromUpcomingShow$ } from '@/appComponents/currentShow/showStreams';
import { presentSnackbar } from '@/components/snackbar/presentSnackbar';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { rowFor } from '@/domain/push/PushMessage';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { NewNotification, type NewNotificationData } from './NewNotification';
import type { Arrival } from './PushScene';

const showStreams = { liveStream: fromLiveShow$, upcomingShow: fromUpcomingShow$, showEvent: fromEvent$ };

type SenderAndText = Pick<NewNotificationData, 'from_profile' | 'content'>;

/** Loads everything before the card is queued, so that a failed request doesn't hold up other cards. */
const presentShowCard = async (
  { payload: { showType, showId }, scene, defaultOpen }: Arrival<'chatMention' | 'WaveFollowersToWatchShow'>,
  read: (show: CurrentShow) => Promise<SenderAndText | undefined>,
) => {
  const show$ = rowFor<(id: string) => Observable<CurrentShow>>(showStreams, showType);
  if (!show$ || !showId) return;
  const top = scene().navigationState?.routes?.at(-1);
  const { urlCode }: { urlCode?: string } = (top?.name === 'showcase' && top.params) || {};
  // No card if the viewer is already in this show. `urlCode` isn't enough to know that: it may be the seller's own
  // code, or that of a show that the viewer has swiped away.
  const { currentShow } = scene();
  if (urlCode && (currentShow ? showInfo(currentShow).identifier === showId : urlCode.includes(showId)))
    return;

  const show = await firstValueFrom(show$(showId));
  const message = await read(show);
  if (!message) return;
  const { seller, title } = showInfo(show);
  presentSnackbar({
    dismiss: 10_000,
    children: (
      <NewNotification
        data={{ ...message, host_profile: seller, title }}
        actions={[{ title: 'Go to show', onPress: defaultOpen }]}
      />
    ),
  });
};

export const showMention = (arrival: Arrival<'chatMention'>) =>
  presentShowCard(arrival, async (show) => {
    const { commentId, userId } = arrival.payload;
    const comment = commentId ? (await commentCollectionRef(show).doc(commentId).get()).data() : undefined;
    if (comment?.type === 'comment')
      return { from_profile: { ...comment.profile, id: userId }, content: comment.content };
  });

export const showWave = (arrival: Arrival<'WaveFollowersToWatchShow'>) =>
  presentShowCard(arrival, async () => {
    const waver = await firstValueFrom(userProfile$(arrival.payload.userId ?? ''));
    const name = waver.storeFrontName || screenNameOrNicknameWithInitial(waver);
    return { from_profile: waver, content: `is watching ${name} live !` };
  });
