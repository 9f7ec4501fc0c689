import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useIsAnonymousUser } from '@/services/session/useIsAnonymousUser';
import type { RefetchOrderInfo } from './useWiredMemoizedRefetchOrderInfo';

type Coupons = UniversalRedeemedCoupon[];

const idsOf = (coupons: Coupons) => coupons.map(({ id }) => id);

/** The coupons for an order of the listing. The server decides which of them apply. */
export const useWiredListingDetailCouponFeature = (refetch: RefetchOrderInfo) => {
  const isAnonymous = useIsAnonymousUser();
  const navigation = usePurchaseNavigation();
  const [selectedCoupons, setSelectedCoupons] = useState<Coupons>([]);
  const [selectableCoupons, setSelectableCoupons] = useState<Coupons>([]);

  // On focus, since the buyer may come back from the page on which coupons are entered.
  useFocusEffect(
    useCallback(() => {
      if (isAnonymous) return;
      let isWanted = true;
      refetch({ coupons: selectedCoupons })
        .then((info) => {
          if (!isWanted || !info) return;
          // Keeps the same array if nothing changed: a new one would trigger another preview, and so on forever.
          setSelectedCoupons((held) =>
            isArrayEqual(idsOf(held), idsOf(info.coupons)) ? held : info.coupons,
          );
          setSelectableCoupons(info.usableCoupons);
        })
        .catch(onErrorIgnore);
      return () => {
        isWanted = false;
      };
    }, [isAnonymous, refetch, selectedCoupons]),
  );

  return {
    selectableCoupons,
    selectedCoupons,
    onAddNewCoupon: () => navigation.push('_promoCode_enterNew'),
    onSelectedCoupon: (coupon: UniversalRedeemedCoupon) =>
      setSelectedCoupons((held) => (idsOf(held).includes(coupon.id) ? held : [...held, coupon])),
    onUnselectedCoupon: (coupon: UniversalRedeemedCoupon) =>
      setSelectedCoupons((held) => held.filter(({ id }) => id !== coupon.id)),
  };
};
