import { Suspense, useImperativeHandle, useRef } from 'react';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { lazy } from '@/components/navigation/lazy';
import type { EarlyRequest, ShowCaseActionsProps } from './WiredShowCaseActionsFlow';

const Sheet = lazy(() => import('./WiredShowCaseActionsFlow'));

/** Nobody taps in vain: the last wish is kept until there is a sheet to open. */
const SheetOnItsWay = ({ earlyRequest }: { earlyRequest: EarlyRequest }) => {
  useImperativeHandle(useShowCaseContext().actions, () => ({
    navigator: null,
    present: (...request) => {
      earlyRequest.current = request;
    },
    finish: () => {
      earlyRequest.current = undefined;
    },
    bottomSheetRef: () => null,
  }));
  return null;
};

/** The show's action sheet, whose code comes after the show. */
export const ShowCaseActions = (props: ShowCaseActionsProps) => {
  const earlyRequest: EarlyRequest = useRef(undefined);
  return (
    <Suspense fallback={<SheetOnItsWay earlyRequest={earlyRequest} />}>
      <Sheet {...props} earlyRequest={earlyRequest} />
    </Suspense>
  );
};
