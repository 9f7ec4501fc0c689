import { useMemo } from 'react';
import { useLoading } from '@/components/actions/useLoading';
import { useNavBack } from '@/components/navigation/useNavBack';
import { SharingTarget } from '@/domain/sharing/SharingTarget';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isShareSuccess } from '@/services/sharing/isShareSuccess';
import { getSharingSocialInfo } from './getSharingSocialInfo';
import { postShareComment } from './postShareComment';
import { type ShareChannel, type Shared, shareChannels } from './shareChannels';

/**
 * One action for each channel: creates a link, shares it, and posts a comment about that in the show. It closes the
 * sheet even after a failure.
 */
export const useShareActions = (shared: Omit<Shared, 'link'>) => {
  const services = useServiceFactory();
  const navBack = useNavBack();
  const loading = useLoading();

  const { target, asset } = shared;
  const createLink = async (shareWay: ShareChannel['method']) => {
    const linkTarget = SharingTarget.toCreateShareLinkTarget(target);
    return services.linkServiceHelper.createShareLink(linkTarget, {
      shareWay,
      social: await getSharingSocialInfo(target),
      preferOriginalLink: linkTarget.type === 'profile',
    });
  };
  const shareThrough = async ({ type, method, send }: ShareChannel) => {
    if (!isShareSuccess(await send({ ...shared, link: createLink(method) }))) return;
    const isInstagram = type === 'instagram';
    AnalyticEvents.default.shareBottomSheetAction({
      type,
      mediaType: isInstagram ? asset?.type : undefined,
      shareType: isInstagram ? (asset?.type === 'video' ? 'stories' : 'library') : undefined,
    });
    await postShareComment(target, services).catch(captureException);
  };
  const run = usePersistFn(async (channel: ShareChannel) => {
    loading.show();
    try {
      await shareThrough(channel);
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
      navBack();
    }
  });

  return useMemo(
    () => ({
      onPressSMS: () => run(shareChannels.onPressSMS),
      onPressInstagram: () => run(shareChannels.onPressInstagram),
      onPressFacebook: () => run(shareChannels.onPressFacebook),
      onPressTwitter: () => run(shareChannels.onPressTwitter),
      onPressMore: () => run(shareChannels.onPressMore),
      onPressLink: () => run(shareChannels.onPressLink),
    }),
    [run],
  );
};
