import { useMemo } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { catchError, type Observable, Subject, shareReplay, startWith, switchMap, take, tap } from 'rxjs';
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

/** The button and the list that it opens share one request. If it fails, the list's "Retry" also updates the button. */
const shareWithList = (coupons$: Observable<UniversalRedeemableCoupon[]>) => {
  const answered$ = new Subject<void>();
  const showRelatedCoupons$ = coupons$.pipe(
    shareReplay({ bufferSize: 1, refCount: true }),
    tap(() => answered$.next()),
  );
  const buttonCoupons$ = showRelatedCoupons$.pipe(
    catchError((failure: unknown, again$) => {
      debug.error('coupons: %s', failure);
      return answered$.pipe(
        take(1),
        switchMap(() => again$),
        startWith([]),
      );
    }),
  );
  return { showRelatedCoupons$, buttonCoupons$ };
};

/** Shows whether the seller offers coupons, and opens their list. */
export const WiredPromoCodeRecommendButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { couponServiceHelper } = useServiceFactory();
  const { actions } = useShowCaseContext();
  const announceUserInteracted = useAnnounceUserInteracted();
  const sellerId = showInfo(useCurrentShow()).seller?.id;
  const isFollowing = useIsFollowing(sellerId ?? '') && sellerId !== undefined;
  const { showRelatedCoupons$, buttonCoupons$ } = useMemo(
    () => shareWithList(couponServiceHelper.getShowRelatedCoupons$(sellerId)),
    [couponServiceHelper, sellerId],
  );
  const coupons = useLocalObservable(() => buttonCoupons$, [buttonCoupons$]);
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
