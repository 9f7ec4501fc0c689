/*
 * Takes a report from the choice of a reason to the backend. An order review is reported twice,
 * first to the message service and then through the general `useReport`, while a clip uses only
 * the latter. The loading indicator covers the requests but not the choice of the reason.
 */
import { useReport } from '@/appComponents/reports/useReport';
import { useSelectReportReason } from '@/appComponents/reports/useSelectReportReason';
import { useLoading } from '@/components/actions/useLoading';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { isAnyVideoReportable, isKesClipVideo, isOrderReviewVideo } from '@/domain/anyVideo/anyVideoRights';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Asks for a reason, and reports the video to the moderators. */
export const useReportAnyVideo = (video: AnyVideo) => {
  const { messageService } = useServiceFactory();
  const selectReason = useSelectReportReason({ title: 'Report Video' });
  const report = useReport(video.author?.id);
  const loading = useLoading();
  return usePersistFn(async () => {
    // This check repeats the menu's condition, so the function also refuses when it is called from
    // elsewhere.
    if (!isAnyVideoReportable(video)) throw new Error('Report is not supported for this video');
    const reason = await selectReason();
    // Closing the selection without a reason cancels the report before anything is sent.
    if (!reason) return;
    const documentId = video.id;
    // Whatever is reportable but not a clip is filed as `OrderReview`. The same value serves below
    // as document type and content type.
    const kind = isKesClipVideo(video) ? 'VideoClip' : 'OrderReview';
    loading.show();
    try {
      if (isOrderReviewVideo(video)) {
        // An error of this first report is swallowed, so that the general report below is still
        // sent.
        await messageService
          .messageApiControllerCreateMessageReport({
            messageId: documentId,
            createMessageReportRequest: { reason },
          })
          .catch(onErrorIgnore);
        AnalyticEvents.default.orderReviewReported({ reason });
      }
      await report({
        reason,
        reportFrom: { documentId, documentType: kind },
        reportContent: { contentType: kind, documentId, content: video.videoURL },
      });
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  });
};
