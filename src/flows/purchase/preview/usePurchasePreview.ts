import { useEffect, useRef, useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import type { ShippingMode } from '@/domain/enums/shows';
import { showInfo } from '@/domain/show/showInfo';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { availableShippingModes } from '@/flows/purchase/delivery/availableShippingModes';
import type { OrderInfo } from '@/flows/purchase/fees/useWiredRefetchOrderInfo';
import { useLeaveFromHere } from '@/flows/purchase/useLeaveFromHere';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { isPurchaseContextNeedRefresh } from './isPurchaseContextNeedRefresh';
import { useKeepOwnAddress } from './useKeepOwnAddress';
import { useRefreshPreviewContext } from './useRefreshPreviewContext';

interface Checkout {
  context: PurchaseContext;
  /** Creates a new context if another user signs in. */
  newPurchaseContext?: () => Promise<PurchaseContext>;
}
interface PreviewOptions {
  /** Selects the first coupon automatically, until the buyer chooses. */
  defaultSelectFirstCoupon?: boolean;
}

/**
 * Keeps the previous user's gift message, and the shipping mode if it is available. Address, card and coupons are the
 * new user's own.
 */
const withChoices = (begun: PurchaseContext, { activeShippingMode, sendAsGiftMsg }: PurchaseContext) => {
  const modes = availableShippingModes(begun.shippingModes, begun.pickupAddress);
  const isOffered = modes.includes(activeShippingMode);
  return { ...begun, sendAsGiftMsg, ...(isOffered && { activeShippingMode }) };
};

const hasResult = ({ fees, error }: PurchaseContext) => Boolean(fees || error);

/** The state of a checkout. Fetches new fees after each change that affects them. */
export const usePurchasePreview = (
  { context: given, newPurchaseContext }: Checkout,
  { defaultSelectFirstCoupon }: PreviewOptions,
) => {
  const show = useCurrentShow();
  const { lastShippingMode$ } = useShowCaseContext();
  const [context, setContext] = useState<PurchaseContext>(() => ({
    ...given,
    activeShippingMode: given.activeShippingMode ?? lastShippingMode$.value,
  }));
  useKeepOwnAddress(context);
  const { requestRefresh, isRefreshing, endAutomaticCoupon } = useRefreshPreviewContext(
    useAutoUpdatingRef(context),
    (result) => setContext((current) => ({ ...current, ...result })),
    { defaultSelectFirstCoupon },
  );
  const updateContext = usePersistFn(
    (change: PurchaseContext | ((current: PurchaseContext) => PurchaseContext)) =>
      setContext((current) => {
        const next = typeof change === 'function' ? change(current) : change;
        if (next.coupons !== current.coupons) endAutomaticCoupon();
        return next;
      }),
  );

  const examined = useRef<PurchaseContext>(undefined);
  useEffect(() => {
    const previous = examined.current;
    examined.current = context;
    // Choosing the same value again also clears the fees: they must be fetched again, although nothing has changed.
    if (
      !previous ||
      isPurchaseContextNeedRefresh(previous, context) ||
      (hasResult(previous) && !hasResult(context))
    )
      requestRefresh(context);
  }, [context, requestRefresh]);
  useOnPageReturn(() => requestRefresh(context));

  const [guestPhoneNumber, setGuestPhoneNumber] = useState<string>();
  const [guestEmail, setGuestEmail] = useState<string>();
  const [guestSignUpChecked, setGuestSignUpChecked] = useState(false);

  const leave = useLeaveFromHere();
  const uid = useCurrentUserId();
  const lastUid = useRef(uid);
  const [isBeginningAnew, setIsBeginningAnew] = useState(false);
  const beginAnew = usePersistFn(async () => {
    setGuestPhoneNumber('');
    setGuestEmail('');
    setGuestSignUpChecked(false);
    setContext((current) => ({
      ...current,
      shippingAddress: undefined,
      paymentMethod: undefined,
      fees: undefined,
      openBoxInfo: undefined,
      coupons: [],
      usableCoupons: [],
    }));
    if (!newPurchaseContext) return;
    const isStillHere = () => lastUid.current === uid;
    setIsBeginningAnew(true);
    try {
      const begun = await newPurchaseContext();
      if (isStillHere()) setContext((current) => withChoices(begun, current));
    } finally {
      if (isStillHere()) setIsBeginningAnew(false);
    }
  });
  useEffect(() => {
    const previous = lastUid.current;
    lastUid.current = uid;
    if (!previous || previous === uid) return;
    if (uid) beginAnew().catch(onErrorIgnore);
    else leave();
  }, [uid, beginAnew, leave]);

  return {
    show,
    sellerId: showInfo(show).seller?.id,
    context,
    updateContext,
    onShippingModeChange: (activeShippingMode: ShippingMode) =>
      updateContext((current) => ({ ...current, activeShippingMode, fees: undefined, error: undefined })),
    onTotalChanged: (info: OrderInfo) => updateContext((current) => ({ ...current, ...info })),
    isRefreshing,
    /** True after another user has signed in, until that user's address and card are loaded. */
    isBeginningAnew,
    guestPhoneNumber,
    guestEmail,
    guestSignUpChecked,
    setGuestPhoneNumber,
    setGuestEmail,
    setGuestSignUpChecked,
  };
};
