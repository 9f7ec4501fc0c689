import { usePresentActionSheet } from '@/components/sheets/usePresentActionSheet';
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
  return usePersistFn(
    (onSelected?: (reason: ReportReason) => void) =>
      new Promise<ReportReason | undefined>((resolve) =>
        present((chosen) => {
          if (chosen) onSelected?.(chosen.type);
          resolve(chosen?.type);
        }),
      ),
  );
};
