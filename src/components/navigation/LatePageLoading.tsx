import { useHasPassed } from '@/services/async/useHasPassed';
import { PageLoading } from './PageLoading';

/** In ms. Most pages load faster, and a spinner would only flicker. */
const DELAY = 1000;

/** Shows a spinner if loading takes long, for example because the server cannot be reached. */
export const LatePageLoading = () => useHasPassed(DELAY) && <PageLoading />;
