import { usePresentActionSheet } from '@/components/sheets/usePresentActionSheet';
import { sleep } from '@/services/async/sleep';
import { usePersistFn } from '@/services/async/usePersistFn';
import { kReportReasons, type ReportReason } from './kReportReasons';

interface ReasonSheetTexts {
  title?: string;
  message?: string;
}

/** Returns a function that asks for the reason of a report. It resolves to undefined if the user cancels. */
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
    // If another sheet's callback has called this, let that callback return first: the other sheet closes only
    // afterwards.
    await sleep(0);
    return new Promise<ReportReason | undefined>((resolve) =>
      present((chosen) => {
        if (chosen) onSelected?.(chosen.type);
        resolve(chosen?.type);
      }),
    );
  });
};
