import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import type { ExtendedComment } from '@/flows/showcase/commentMenu/ExtendedComment';
import { useRequireShippingAddress } from '@/flows/showcase/sendItem/useRequireShippingAddress';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { readProfile } from './readProfile';

interface GiftOptions {
  show: CurrentShow;
  targetUser: Profile;
  commentType: ExtendedComment['type'];
}

/** Lets a viewer buy a gift for another viewer, who needs a shipping address first. */
export const useSendGiftAction = ({ show, targetUser, commentType }: GiftOptions) => {
  const { actions } = useShowCaseContext();
  const hasAddress = useRequireShippingAddress();
  return usePersistFn(async () => {
    if (show.type !== 'liveShow') return;
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'send_gift' });
    const receiver = { ...(await readProfile(targetUser.id)), nftImageUrl: targetUser.nftImageUrl };
    const { identifier, title, seller } = showInfo(show);
    const facts = {
      showId: identifier,
      showTitle: title,
      showUserId: seller?.id,
      showUserName: seller && screenNameOrNicknameWithInitial(seller),
      selectedUserId: receiver.id,
      selectedUserName: screenNameOrNicknameWithInitial(receiver),
      initiatorType: 'audience' as const,
    };
    if (await hasAddress(receiver.id)) {
      AnalyticEvents.default.giftingInitiatedFromLiveShowComment({ ...facts, commentType });
      actions.current?.present('_listingsSendGift', { giftReceiver: receiver });
    } else {
      AnalyticEvents.default.giftingRecipientShippingAddrMissing(facts);
      actions.current?.present('_receiverShippingAddressRequired', { receiver });
    }
  });
};
