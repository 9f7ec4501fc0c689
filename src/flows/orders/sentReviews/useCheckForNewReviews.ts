import { useEffect, useState } from 'react';

const MOST_RELOADS = 10;

interface SentReviews {
  isLoading: boolean;
  reviews: { id: string }[];
  fetch: () => unknown;
}

/** The search finds a new review only after a while: reloads the list until its first entry changes, or gives up. */
export const useCheckForNewReviews = ({ isLoading, reviews: [newest], fetch }: SentReviews) => {
  const [check, setCheck] = useState<{ reloads: number; newestId?: string }>();
  const newestId = newest?.id;
  useEffect(() => {
    if (!check || isLoading) return;
    const { reloads } = check;
    if (reloads >= MOST_RELOADS || (reloads > 0 && newestId !== check.newestId)) return setCheck(undefined);
    setCheck({ reloads: reloads + 1, newestId });
    fetch();
  }, [check, isLoading, newestId, fetch]);
  return { isCheckingForNew: check !== undefined, onNewReview: () => setCheck({ reloads: 0 }) };
};
