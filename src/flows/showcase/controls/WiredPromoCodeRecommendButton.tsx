import { useMemo } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { catchError, of, shareReplay } from 'rxjs';
import { useIsFollowing } from '@/appComponents/commonActions/useIsFollowing';
import { CouponImage } from '@/appComponents/coupons/CouponImage';
import { PromoIcon } from '@/appComponents/coupons/PromoIcon';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { UniversalRedeemableCoupon } from '@/domain/coupon/UniversalRedeemableCoupon';
import { showInfo } from '@/domain/show/showInfo';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { makeDebug } from '@/services/debug';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { CouponContainer } from './CouponContainer';
import { TopRightActionIconContainer } from './TopRightActionIconContainer';

const debug = makeDebug('showcase');

/** Shows that the seller has coupons to give, and opens them. */
export const WiredPromoCodeRecommendButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { couponServiceHelper } = useServiceFactory();
  const { actions } = useShowCaseContext();
  const announceUserInteracted = useAnnounceUserInteracted();
  const sellerId = showInfo(useCurrentShow()).seller?.id;
  const isFollowing = useIsFollowing(sellerId ?? '') && sellerId !== undefined;
  const showRelatedCoupons$ = useMemo(
    () =>
      couponServiceHelper
        .getShowRelatedCoupons$(sellerId)
        .pipe(shareReplay({ bufferSize: 1, refCount: true })),
    [couponServiceHelper, sellerId],
  );
  const coupons = useLocalObservable(
    () =>
      showRelatedCoupons$.pipe(
        catchError((failure: unknown) => {
          debug.error('coupons of %s: %s', sellerId, failure);
          return of([]);
        }),
      ),
    [showRelatedCoupons$],
  );
  if (!coupons) return null;

  const redeemable = coupons.filter(({ status }) => status === UniversalRedeemableCoupon.Status.Redeemable);
  const isForFollowers = coupons.some(({ coupon }) => coupon.onlyFollower);
  const first = redeemable[0]?.coupon;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Promo codes"
      onPress={() => {
        announceUserInteracted();
        actions.current?.present('_promoCode_showRelatedPromoList', { showRelatedCoupons$ });
      }}
      style={style}
    >
      <TopRightActionIconContainer>
        {coupons.length ? (
          <CouponContainer count={redeemable.length} lock={!!first && isForFollowers && !isFollowing}>
            {({ imageSize }) => <CouponImage animation size={imageSize} coupon={first} />}
          </CouponContainer>
        ) : (
          <PromoIcon size={rpx(26)} fill={Colors.White} />
        )}
      </TopRightActionIconContainer>
    </TouchableOpacity>
  );
};
