/*
 * Collects the download, edit, delete and report handlers of one video into an action sheet. The
 * list of actions is fixed, and each entry's `hidden` flag decides whether it shows. Ownership
 * splits the menu: editing and deleting are for the owner, reporting is for everybody else.
 */
import { usePresentActionSheet } from '@/components/sheets/usePresentActionSheet';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import {
  isAnyVideoDeletable,
  isAnyVideoEditable,
  isAnyVideoReportable,
  isOwnerOfAnyVideo,
} from '@/domain/anyVideo/anyVideoRights';
import type { AnyVideoActionsProps } from '@/flows/videos/overlay/AnyVideoActionsProps';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useDeleteAnyVideo } from './useDeleteAnyVideo';
import { useDownloadVideo } from './useDownloadVideo';
import { useEditAnyVideo } from './useEditAnyVideo';
import { useReportAnyVideo } from './useReportAnyVideo';

/** Returns a function that opens the menu of further actions for a video, and whether there are any. */
export const useAnyVideoMoreActions = (
  video: AnyVideo,
  { editable, onUpdated, onDeleted }: Pick<AnyVideoActionsProps, 'editable' | 'onUpdated' | 'onDeleted'>,
) => {
  const isOwner = isOwnerOfAnyVideo(video, useCurrentUserId());
  const { canDownload, download } = useDownloadVideo();
  const edit = useEditAnyVideo(video, { onUpdated });
  const remove = useDeleteAnyVideo(video, { onDeleted });
  const report = useReportAnyVideo(video);
  // Being the owner is not enough, because the place that shows the video must also pass
  // `editable`. An owner without that flag gets neither edit and delete nor report, so at most the
  // downloads remain.
  const isOwnList = Boolean(editable) && isOwner;
  return usePresentActionSheet({
    actions: [
      { type: 'download', title: 'Download', onPress: () => download(video.videoURL), hidden: !canDownload },
      {
        type: 'download-original',
        title: 'Download Original',
        // Both download entries share one handler and differ only in the URL. This one also hides
        // when the video has no original URL.
        onPress: () => download(video.originalVideoURL),
        hidden: !canDownload || !video.originalVideoURL,
      },
      {
        type: 'edit',
        title: 'Edit',
        onPress: edit,
        hidden: !isOwnList || !isAnyVideoEditable(video),
      },
      {
        type: 'delete',
        title: 'Delete',
        onPress: remove,
        danger: true,
        hidden: !isOwnList || !isAnyVideoDeletable(video),
      },
      {
        type: 'report',
        title: 'Report',
        onPress: report,
        danger: true,
        hidden: isOwner || !isAnyVideoReportable(video),
      },
    ],
  });
};
