import { useStore } from '@/appComponents/currentShow/useStore';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { ClipDraft } from '@/flows/camera/clip/ClipParamList';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import type { ClipMediaItem } from '@/services/videos/ClipMediaItem';
import { updateMedia } from '@/services/videos/clipsApi';
import { sendToClipsService } from '@/services/videos/sendToClipsService';
import { describeVideoFile } from './describeVideoFile';
import { editedClipFields } from './editedClipFields';

const debug = makeDebug('clip-upload');

const report = (failure: unknown) => {
  debug.error('%s', failure);
  onErrorAlert(failure);
};

/**
 * Sends a draft to the clips service and makes its products public. Resolves to whether the clip is posted; if not, an
 * alert has said why.
 */
export const usePublishClip = () => {
  const { storeService, listingFirestoreHelper } = useServiceFactory();
  const profile = useCurrentUserProfile();
  const store = useStore(profile?.id);
  const compression = useVideoConfig().kes_clips?.compression;

  const sync = (id: string) => storeService.storeApiControllerSyncKesClip({ id });
  const eventOf = (id: string, title: string) => ({
    sellerId: requireUserId(),
    sellerName: store?.name ?? '',
    id,
    title,
  });
  const describe = ({ title, description, selection, isPrivate }: ClipDraft) => ({
    profile,
    sellerId: requireUserId(),
    videoTitle: title,
    videoDescription: description,
    products: selection,
    isPrivate,
  });

  const create = async (draft: ClipDraft, localFileUri: string) => {
    const { metaIdentifier: id } = await sendToClipsService<ClipMediaItem>({
      kind: 'clip',
      localFileUri,
      ...(await describeVideoFile(localFileUri)),
      metaData: {
        ...describe(draft),
        avatar: profile?.avatar,
        userType: profile?.userType,
        createdAt: new Date().toISOString(),
        status: 'uploading',
      },
      compression,
    });
    AnalyticEvents.default.kesclipUploaded(eventOf(id, draft.title));
    await sync(id).catch(onErrorIgnore);
  };

  const update = async (draft: ClipDraft, video: KesClipVideoInfo) => {
    await updateMedia(video.id, {
      ...describe(draft),
      ...editedClipFields(video),
      updatedAt: new Date().toISOString(),
    });
    AnalyticEvents.default.kesclipUpdated(eventOf(video.id, draft.title));
    await sync(video.id);
  };

  return usePersistFn(async (draft: ClipDraft) => {
    const { video, videoUri = '', selection } = draft;
    try {
      await (video ? update(draft, video) : create(draft, videoUri));
    } catch (failure) {
      report(failure);
      return false;
    }
    try {
      await listingFirestoreHelper.addStorePublicListingFromStoreListings(
        requireUserId(),
        selection.map(({ id }) => id),
      );
    } catch (failure) {
      // The clip itself is posted: a retry would post it twice.
      report(failure);
    }
    return true;
  });
};
