import { PostLinkDestinationType, PostLinkPostType } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import { useStore } from '@/appComponents/currentShow/useStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const destTypeOf = (destinationType: string | undefined) => {
  if (destinationType === PostLinkDestinationType.Product) return 'product';
  return destinationType === PostLinkDestinationType.KesClip ? 'clip' : 'custom_url';
};

/** Returns a function that logs an analytics event for a new rule, or for one that was changed or deleted. */
export const useReportPostLink = () => {
  const sellerId = useCurrentUserId();
  const store = useStore(sellerId, null);
  return usePersistFn((event: 'rovantaCreated' | 'rovantaUpdated', postLink: PostLink) =>
    AnalyticEvents.default[event]({
      sellerId,
      sellerName: store?.name ?? '',
      id: postLink.id,
      channelId: postLink.channelId,
      channelType: 'ig',
      destType: destTypeOf(postLink.destinationType),
      postType: postLink.extPostId === PostLinkPostType.NextPost ? 'next' : 'existing',
    }),
  );
};
