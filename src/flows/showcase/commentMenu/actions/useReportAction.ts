import type { ReportReason } from '@/appComponents/reports/kReportReasons';
import { useReport } from '@/appComponents/reports/useReport';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { showAlert } from '@/services/errors/showAlert';
import { currentUserId } from '@/services/session/currentUserId';

interface ReportedComment {
  show: CurrentShow;
  targetUserId: string;
  /** The text of the comment. */
  comment: string;
  commentId: string;
}

export const useReportAction = ({ show, targetUserId, comment, commentId }: ReportedComment) => {
  const report = useReport(targetUserId);
  return usePersistFn(async (reason: ReportReason) => {
    const me = currentUserId();
    if (!me) return void showAlert('You need to login first before reporting a comment');
    if (me === targetUserId) return;
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'report' });
    await report({
      reason,
      reportContent: { contentType: 'Comment', documentId: commentId, content: comment },
      reportFrom: {
        documentId: showInfo(show).identifier,
        documentType: show.type === 'liveShow' ? 'LiveStream' : 'UpcomingShow',
      },
    });
  });
};
