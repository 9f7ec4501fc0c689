import {
  createContext,
  type PropsWithChildren,
  Suspense,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { useOpenOrderPage } from '@/appComponents/orders/useOpenOrderPage';
import { ErrorBoundary, type ErrorFallbackProps } from '@/components/errors/ErrorBoundary';
import { FailedDialog } from '@/components/errors/FailedDialog';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import { lazy } from '@/components/navigation/lazy';
import type { ReviewRequest } from '@/domain/order/ReviewRequest';
import { usePersistFn } from '@/services/async/usePersistFn';

const ReviewModal = lazy(() => import('./ReviewModal'));

type Change = (change: (shown?: ReviewRequest) => ReviewRequest | undefined) => void;
const SlotContext = createContext<Change | undefined>(undefined);

const FailedReview = (failure: ErrorFallbackProps) => {
  const changeSheet = useContext(SlotContext);
  return <FailedDialog {...failure} onClose={() => changeSheet?.(() => undefined)} />;
};

/** Shows the review sheet over its children. Place it inside a page, so that the camera opens above the sheet. */
export const ReviewBottomSheetSlot = ({ children }: PropsWithChildren) => {
  const [request, setRequest] = useState<ReviewRequest>();
  return (
    <SlotContext value={setRequest}>
      <AriaHiddenWhenCovered isCovered={request !== undefined}>{children}</AriaHiddenWhenCovered>
      {request && (
        <ErrorBoundary fallback={FailedReview}>
          <Suspense>
            <ReviewModal {...request} onClose={() => setRequest(undefined)} />
          </Suspense>
        </ErrorBoundary>
      )}
    </SlotContext>
  );
};

/**
 * Returns a function that opens the review: as a page on wide layouts or without a `ReviewBottomSheetSlot`, otherwise
 * as a sheet, which closes when the calling component unmounts.
 */
export const useOpenReview = () => {
  const changeSheet = useContext(SlotContext);
  const isMobile = useIsMobileLayout();
  const openPage = useOpenOrderPage();
  const opened = useRef<ReviewRequest>(undefined);
  useEffect(
    () => () => changeSheet?.((shown) => (shown === opened.current ? undefined : shown)),
    [changeSheet],
  );
  return usePersistFn((request: ReviewRequest) => {
    opened.current = request;
    if (isMobile && changeSheet) changeSheet(() => request);
    else openPage({ screen: 'orderReview', params: { ...request, orderId: request.order.id } });
  });
};
