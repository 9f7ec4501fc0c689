import { GlobalLoading } from '@/components/actions/GlobalLoading';
import { useHasPassed } from '@/services/async/useHasPassed';
import { useSafeNavBack } from './useSafeNavBack';

/** In ms. Most links open faster. */
const DELAY = 250;

/** For the page of a link until it can show something. It may have to wait for a connection, so users can leave it. */
export const LinkLoading = () => {
  const leave = useSafeNavBack({ fallbackToHome: true });
  return useHasPassed(DELAY) && <GlobalLoading leavePage={leave} />;
};
