import { useEffect, useState } from 'react';
import { PageLoading } from './PageLoading';

/** In ms. Most pages load faster, and a spinner would only flicker. */
const DELAY = 1000;

/** Shows a spinner if loading takes long, for example because the server cannot be reached. */
export const LatePageLoading = () => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <PageLoading />;
};
