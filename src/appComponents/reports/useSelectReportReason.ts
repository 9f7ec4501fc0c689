import { usePresentActionSheet } from '@/components/sheets/usePresentActionSheet';
import { sleep } from '@/services/async/sleep';
import { usePersistFn } from '@/services/async/usePersistFn';
import { kReportReasons, type ReportReason } from './kReportReasons';

interface ReasonSheetTexts {
  title?: string;
  message?: string;
}

/** Asks what is wrong. Fulfils with nothing when the user thinks better of it. */
export const useSelectReportReason = ({
  title = 'Report',
  message = 'Please select the reason from the following list',
}: ReasonSheetTexts = {}) => {
  const [present] = usePresentActionSheet({
    title,
    description: message,
    actions: kReportReasons.map(({ label, value }) => ({ type: value, title: label })),
  });
  return usePersistFn(async (onSelected?: (reason: ReportReason) => void) => {
    // A sheet that has led here is closed only once its own callback is over.
    await sleep(0);
    return new Promise<ReportReason | undefined>((resolve) =>
      present((chosen) => {
        if (chosen) onSelected?.(chosen.type);
        resolve(chosen?.type);
      }),
    );
  });
};
