import { useMemo, useState } from 'react';
import { useEnsureLogin } from '@/appComponents/login/useEnsureLogin';
import { useLoading } from '@/components/actions/useLoading';
import type { Listing } from '@/domain/listing/Listing';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import { ProductRatingView, type ProductRatingViewProps } from './ProductRatingView';
import { scoreInfoOfListingRating } from './scoreInfoOfListingRating';
import { useProductRating } from './useProductRating';

const debug = makeDebug('pdp');

interface WiredProductRatingViewProps
  extends Omit<ProductRatingViewProps, 'scoreInfo' | 'onStarPress' | 'isCountHidden'> {
  sellerId: string;
  listing: Listing;
}

/** The rating of a product. A press on a star immediately submits the user's own. */
export const WiredProductRatingView = ({ sellerId, listing, ...view }: WiredProductRatingViewProps) => {
  const [rating, setRating] = useState(listing.rating);
  const { onRate } = useProductRating(sellerId, listing.id);
  const loading = useLoading();
  const ensureLogin = useEnsureLogin();
  const rate = usePersistFn(async (score: number) => {
    loading.show();
    try {
      await onRate(score);
      setRating((last) => ({
        details: { ...last?.details, [score]: (last?.details?.[score] ?? 0) + 1 },
      }));
      showAlert('Thanks for your review!');
    } catch (failure) {
      debug.error('%s', failure);
      showAlert(
        'Oops!',
        isDoneAlready(failure) ? 'You have already rated this product.' : errorMessage(failure),
      );
    } finally {
      loading.hide();
    }
  });
  return (
    <ProductRatingView
      {...view}
      scoreInfo={useMemo(() => scoreInfoOfListingRating(rating), [rating])}
      onStarPress={(score) => ensureLogin(() => rate(score))}
    />
  );
};
