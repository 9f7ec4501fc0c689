import type { ImageSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import type { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import { CouponAnimation } from './CouponAnimation';
import { DefaultCouponIcon } from './DefaultCouponIcon';

const CouponImageResizeToPresets = {
  small: { width: 50, height: 50 },
  large: { width: 110, height: 110 },
} satisfies Record<string, ImageSize>;

interface CouponImageProps {
  size: number;
  coupon?: UniversalCoupon;
  /** Moves, unless the coupon has a still picture of its own and nothing else. */
  animation?: boolean;
}

export const CouponImage = ({ size, coupon, animation = false }: CouponImageProps) => {
  if (animation && (coupon?.pagUrl || !coupon?.imageUrl)) return <CouponAnimation size={size} />;
  if (!coupon?.imageUrl) return <DefaultCouponIcon size={size} />;
  const { small, large } = CouponImageResizeToPresets;
  return (
    <KesImage
      uri={coupon.imageUrl}
      resizeTo={size <= small.width ? small : large}
      style={{ width: size, height: size }}
    />
  );
};
