import type { ImageSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { PagPlayer } from '@/components/platform/PagPlayer';
import type { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import { COUPON_REPEAT_COUNT, CouponAnimation } from './CouponAnimation';
import { DefaultCouponIcon } from './DefaultCouponIcon';

const CouponImageResizeToPresets = {
  small: { width: 50, height: 50 },
  large: { width: 240, height: 240 },
} satisfies Record<string, ImageSize>;

interface CouponImageProps {
  size: number;
  coupon?: UniversalCoupon;
  /** Animates the picture. Has no effect if the coupon has an `imageUrl` but no `pagUrl`. */
  animation?: boolean;
}

const Picture = ({ size, coupon, animation }: CouponImageProps) => {
  if (!coupon?.imageUrl)
    return animation ? <CouponAnimation size={size} /> : <DefaultCouponIcon size={size} />;
  const { small, large } = CouponImageResizeToPresets;
  return (
    <KesImage
      uri={coupon.imageUrl}
      resizeTo={size <= small.width ? small : large}
      style={{ width: size, height: size }}
    />
  );
};

export const CouponImage = (props: CouponImageProps) => {
  const { size, coupon, animation } = props;
  const picture = <Picture {...props} />;
  if (!animation || !coupon?.pagUrl) return picture;
  return <PagPlayer url={coupon.pagUrl} size={size} repeatCount={COUPON_REPEAT_COUNT} fallback={picture} />;
};
