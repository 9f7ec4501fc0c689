import { LateCloseButton } from '@/components/actions/LateCloseButton';
import { PageLoading } from './PageLoading';
import { useSafeNavBack } from './useSafeNavBack';

/** For pages whose own Back button appears only when they have loaded. */
export const LeavablePageLoading = () => (
  <>
    <PageLoading />
    <LateCloseButton onPress={useSafeNavBack({ fallbackToHome: true })} />
  </>
);
