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

/** Who talks to everybody has a name and a face. */
const isPresentable = (profile: Profile, privateProfile: PrivateProfile | null) =>
  hasProfileAvatar(profile) && hasProfileBasicInfo(profile, privateProfile ?? {});

const debug = makeDebug('showcase:comments');

/** Phones' keyboards write their last suggestion into a field that has just been emptied. */
const EMPTY_AGAIN_AFTER = 300;

/** Whom this device has mentioned since the app was opened, in any show. */
const mentionedBefore = new Set<string>();

/** Posts what is written in the show's comment field. A visitor signs in first, and a user without a picture is asked for one. */
export const usePostComment = () => {
  const show = useCurrentShow();
  const room = useShowCaseContext();
  const profile = useCurrentUserProfile();
  // At hand before the press: while a send waited for the server, the field would take another press and more text.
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
  /** Whoever has begun the next comment meanwhile keeps that one. */
  const refillField = (content: string, mentions: typeof room.commentMentions$.value) => {
    if (room.commentText$.value) return;
    room.commentText$.next(content);
    room.commentMentions$.next(mentions);
  };
  const emptyField = (sent: string) => {
    room.commentText$.next('');
    // What stands there so soon at a desk is the next comment.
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
    const emptying = emptyField(content);
    const nftImageUrl = room.connectedNtf$.value;
    const named = room.commentMentions$.value;
    const mentions = mentionsIn(content, named);
    room.commentMentions$.next([]);

    // The server takes the same id twice for the same comment: the first may have arrived without an answer.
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
