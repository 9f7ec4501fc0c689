import { useRef } from 'react';
import { LayoutAnimation } from 'react-native';
import { firstValueFrom } from 'rxjs';
import { SendPlainCommentRequestTypeEnum } from '@/api/enums/recordTypes';
import { useAmIBlocked } from '@/appComponents/commonActions/useAmIBlocked';
import { commentCollectionRef } from '@/appComponents/currentShow/showCollections';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useOnboardingPresenter } from '@/appComponents/onboarding/presenter/useOnboardingPresenter';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { hasProfileAvatar } from '@/domain/profile/hasProfileAvatar';
import { hasProfileBasicInfo } from '@/domain/profile/hasProfileBasicInfo';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import type { Profile } from '@/domain/profile/Profile';
import type { ShowComment } from '@/domain/show/ShowComment';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { clientNow } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { useObservable } from '@/services/observables/useObservable';
import { currentUserPrivateProfile$ } from '@/services/session/currentUserPrivateProfile$';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import { isCurrentUserAnonymous } from '@/services/session/isCurrentUserAnonymous';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { mentionsIn } from './mentionsIn';
import { useSendComment } from './useSendComment';

/** Whether the author has the name and the picture that a public comment needs. */
const isPresentable = (profile: Profile, privateProfile: PrivateProfile | null) =>
  hasProfileAvatar(profile) && hasProfileBasicInfo(profile, privateProfile ?? {});

const debug = makeDebug('showcase:comments');

/** In ms. Phone keyboards write their last suggestion into a field that was just emptied, so it is emptied again. */
const EMPTY_AGAIN_AFTER = 300;

/**
 * Ids of the users whom this device has mentioned since the app was opened, in any show. A second mention can bring up
 * an offer to follow that user.
 */
const mentionedBefore = new Set<string>();

/**
 * Returns a function that posts the text in the comment field. Visitors sign in first, and users without a name or a
 * picture are asked for them.
 */
export const usePostComment = () => {
  const show = useCurrentShow();
  const room = useShowCaseContext();
  const profile = useCurrentUserProfile();
  // Loaded before it is needed: if sending had to wait for it, the field would accept another press and more text.
  const privateProfile = useObservable(currentUserPrivateProfile$, 'comment-author-private-profile', null);
  const isBlocked = useAmIBlocked(show);
  const presentLogin = usePresentLogin();
  const { present } = useOnboardingPresenter('comment');
  const send = useSendComment();
  const unsent = useRef<{ id: string; content: string }>(undefined);

  const showAtOnce = (id: string, comment: ShowComment) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    room.localComments$.next([{ id, data: () => comment }, ...room.localComments$.value]);
  };
  const takeBack = (id: string) =>
    room.localComments$.next(room.localComments$.value.filter((comment) => comment.id !== id));
  /** Puts an unsent comment back into the field, unless the user has begun the next one. */
  const refillField = (content: string, mentions: typeof room.commentMentions$.value) => {
    if (room.commentText$.value) return;
    room.commentText$.next(content);
    room.commentMentions$.next(mentions);
  };
  const emptyField = (sent: string) => {
    room.commentText$.next('');
    // On desktops, any text in the field this soon is the next comment.
    if (isDesktopBrowser()) return;
    const emptyAgain = () => sent.endsWith(room.commentText$.value) && room.commentText$.next('');
    return setTimeout(emptyAgain, EMPTY_AGAIN_AFTER);
  };
  const offerToFollow = (mentioned: string[]) => {
    const [first] = mentioned;
    if (first && mentionedBefore.has(first)) room.displayFollowSellerUpSell$.next(first);
    for (const userId of mentioned) mentionedBefore.add(userId);
  };

  const postAs = usePersistFn(async (author: Profile | null, content: string) => {
    if (!author) return debug.error('fix!! profile cannot be null when post comment');
    // The first press of two has already sent the text.
    if (!room.commentText$.value) return;
    const emptying = emptyField(content);
    const nftImageUrl = room.connectedNtf$.value;
    const named = room.commentMentions$.value;
    const mentions = mentionsIn(content, named);
    room.commentMentions$.next([]);

    // A retry uses the same id, as the first request may have arrived: the server then takes both for one comment.
    const id = unsent.current?.content === content ? unsent.current.id : commentCollectionRef(show).doc().id;
    unsent.current = undefined;
    showAtOnce(id, {
      content,
      createdAt: clientNow(),
      type: 'comment',
      userId: author.id,
      profile: author,
      visibility: isBlocked ? 'blockedBySeller' : 'all',
      info: nftImageUrl ? { nftImageUrl } : undefined,
      mentions,
    });
    offerToFollow(mentions.map(({ userId }) => userId));
    const sent = send(show, id, {
      comment: {
        type: SendPlainCommentRequestTypeEnum.Comment,
        content,
        mentions: mentions.map(({ userId, offset, length }) => ({ userId, offset, length })),
      },
    });
    await sent.catch((failure) => {
      clearTimeout(emptying);
      unsent.current = { id, content };
      takeBack(id);
      refillField(content, named);
      throw failure;
    });
    AnalyticEvents.default.commentsPostNewComment({ showType: show.type });
  });

  return usePersistFn(async () => {
    const content = room.commentText$.value;
    if (!content) return;
    if (!(await isCurrentUserAnonymous())) {
      if (profile && !isPresentable(profile, privateProfile)) await present(profile.id);
      return postAs(profile, content);
    }
    await presentLogin();
    await postAs(await firstValueFrom(currentUserProfile$), content);
  });
};
