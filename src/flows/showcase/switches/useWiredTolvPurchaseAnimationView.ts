import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { imageResize } from '@/components/images/imageResize';
import { avatarPreview } from '@/components/images/imageSizes';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { commentProfile } from '@/domain/show/commentInfo';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { currentUserId } from '@/services/session/currentUserId';
import { useTurnOffPurchaseAnime } from './showSwitches';

/** Plays an animation for the newest purchase among new comments; only for the viewer's own if they have chosen so. */
export const useWiredTolvPurchaseAnimationView = () => {
  const { tolvPurchaseAnimationRef } = useShowCaseContext();
  const { identifier, seller } = showInfo(useCurrentShow());
  const [isOwnOnly] = useTurnOffPurchaseAnime(identifier);
  return usePersistFn((comments: CommentSnapshot[]) => {
    const me = currentUserId();
    const purchase = comments
      .map((comment) => comment.data())
      .find(({ type, userId }) => type === 'purchase' && (!isOwnOnly || userId === me));
    if (!purchase) return;
    const buyer = commentProfile(purchase);
    tolvPurchaseAnimationRef.current?.animate({
      buyerAvatarURL: imageResize(buyer.avatar, avatarPreview),
      buyerName: nicknameWithInitial(buyer),
      sellerAvatarURL: imageResize(seller?.avatar, avatarPreview),
      sellerName: seller?.storeFrontName ?? '',
      count: 1,
    });
  });
};
