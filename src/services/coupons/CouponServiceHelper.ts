import {
  catchError,
  defer,
  EMPTY,
  from,
  map,
  merge,
  type Observable,
  Subject,
  startWith,
  switchMap,
  tap,
  throttleTime,
  throwError,
  timer,
} from 'rxjs';
import { APIErrorWrapper, type BadRequest, type ErrorDetail } from '@/api/errors';
import type { CouponApi } from '@/api/resources/CouponApi';
import { isNotNull } from '@/domain/basics/isNotNull';
import { sortBy } from '@/domain/basics/sortBy';
import { UniversalRedeemableCoupon } from '@/domain/coupon/UniversalRedeemableCoupon';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import {
  availableCouponDtoToUniversalRedeemableCoupon,
  couponDetailDtoToUniversalRedeemableCoupon,
  myCouponDtoToUniversalRedeemedCoupon,
} from '@/services/converters/coupons';
import { DisplayableError } from '@/services/errors/DisplayableError';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { getCouponStandardAscOrderKey } from './getCouponStandardAscOrderKey';
import { relatedCouponsMayChanged$ } from './relatedCouponsMayChanged$';

const POLLING_INTERVAL = 300_000;
const SHORTEST_INTERVAL = 1000;

const createdAtOf = ({ coupon }: Pick<UniversalRedeemedCoupon, 'coupon'>) => coupon.createdAt.getTime();

/** Sorts the used coupons last. */
const sortHeld = sortBy((held: UniversalRedeemedCoupon) =>
  held.usedAt ? `b${createdAtOf(held)}` : getCouponStandardAscOrderKey(held.coupon),
);
/** Redeemable coupons first, already redeemed ones last. */
const sortOffered = sortBy((offered: UniversalRedeemableCoupon) => {
  switch (offered.status) {
    case UniversalRedeemableCoupon.Status.Redeemable:
      return getCouponStandardAscOrderKey(offered.coupon);
    case UniversalRedeemableCoupon.Status.Nonredeemable:
      return `b${createdAtOf(offered)}`;
    case UniversalRedeemableCoupon.Status.Redeemed:
      return `bb${createdAtOf(offered)}`;
  }
});

const isBadRequest = (detail: ErrorDetail): detail is BadRequest =>
  detail['@type'] === 'type.googleapis.com/google.rpc.BadRequest';
const isAboutSeller = (failure: unknown) =>
  failure instanceof APIErrorWrapper &&
  failure.status === 'INVALID_ARGUMENT' &&
  failure.details?.some(
    (detail) => isBadRequest(detail) && detail.fieldViolations?.some(({ field }) => field === 'sellerId'),
  );

/** Calls `read` at each trigger. A failure before the first value ends the stream; later ones keep the last value. */
const readEachTime =
  <Value>(read: () => Promise<Value>) =>
  (triggers$: Observable<unknown>) =>
    defer(() => {
      let hasValue = false;
      const keepLastValue = (failure: unknown) => {
        if (!hasValue) return throwError(() => failure);
        onErrorIgnore(failure);
        return EMPTY;
      };
      return triggers$.pipe(
        switchMap(() => from(read()).pipe(catchError(keepLastValue))),
        tap(() => {
          hasValue = true;
        }),
      );
    });

/** Coupons: the buyer's own, and those that sellers offer. */
export class CouponServiceHelper {
  private readonly manualRefresh$ = new Subject<void>();
  private readonly requestGetAvailableCoupons;
  private readonly requestGetAvailableCouponDetail;

  constructor(private readonly couponService: CouponApi) {
    this.requestGetAvailableCoupons = memorizeWhileInFlight((sellerId?: string) =>
      couponService.couponApiControllerGetAvailableCoupons({ sellerId }),
    );
    this.requestGetAvailableCouponDetail = memorizeWhileInFlight((couponId: string, sellerId?: string) =>
      couponService.couponApiControllerGetCouponDetail({ couponId, sellerId }),
    );
  }

  readonly myCoupons$: Observable<UniversalRedeemedCoupon[]> = skipForUnauthenticatedUsers(
    (userId) =>
      merge(timer(0, POLLING_INTERVAL), this.manualRefresh$, backInTouch$).pipe(
        throttleTime(SHORTEST_INTERVAL),
        readEachTime(() => this.couponService.couponApiControllerGetMyCoupons({ userId })),
        map(({ coupons }) => sortHeld(coupons.map(myCouponDtoToUniversalRedeemedCoupon).filter(isNotNull))),
      ),
    [],
  );

  notifyMyCouponsMayChanged() {
    this.manualRefresh$.next();
  }

  getShowRelatedCoupons$(sellerId?: string): Observable<UniversalRedeemableCoupon[]> {
    return this.keepFresh(async () => {
      const { coupons } = await this.requestGetAvailableCoupons(sellerId);
      return sortOffered(coupons.map(availableCouponDtoToUniversalRedeemableCoupon).filter(isNotNull));
    }, []);
  }

  /** Null when there is no such coupon for this show. */
  getShowRelatedCouponById$(
    couponId: string,
    show: CurrentShow,
  ): Observable<UniversalRedeemableCoupon | null> {
    return this.keepFresh(async () => {
      const { data } = await this.requestGetAvailableCouponDetail(couponId, showInfo(show).seller?.id);
      return data ? couponDetailDtoToUniversalRedeemableCoupon(data) : null;
    }, null);
  }

  /** Adds the coupon of a code to the buyer's own. Resolves to null if this app doesn't know the coupon's type. */
  async redeemCode(code: string, { inShow }: { inShow?: CurrentShow } = {}) {
    const sellerId = inShow && showInfo(inShow).seller?.id;
    const typed = code.toUpperCase();
    const userId = requireUserId();
    try {
      const { made } = await sendOnce(`coupons/${userId}/${typed}`, {
        look: async () => (await this.couponService.couponApiControllerGetMyCoupons({ userId })).coupons,
        find: (before, now) => {
          const held = now.find(({ coupon }) => coupon.code === typed);
          return before.some(({ couponId }) => couponId === held?.couponId) ? undefined : held;
        },
        send: () =>
          this.couponService.couponApiControllerRedeemCoupon({
            code: typed,
            redeemCouponRequest: { sellerId },
          }),
      });
      return myCouponDtoToUniversalRedeemedCoupon(made);
    } catch (cause) {
      if (sellerId || !isAboutSeller(cause)) throw cause;
      throw new DisplayableError('Can not claim this promo code out of a show from the valid sellers', {
        cause,
      });
    }
  }

  private keepFresh<Value, Fallback>(read: () => Promise<Value>, fallback: Fallback) {
    return skipForUnauthenticatedUsers(
      () => relatedCouponsMayChanged$.pipe(startWith(undefined), readEachTime(read)),
      fallback,
    );
  }
}
