import { ActivityIndicator } from 'react-native';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { PaginationState } from '@/services/paging/PaginationState';

/** Heads a grid until its first page is there: a spinner, or the offer of another try. */
export const FirstPageStatus = ({ pagination }: { pagination: PaginationState<unknown> }) => {
  const { data, error, isInitializing, reset } = pagination;
  if (error && !data.length) return <ListFailure onRetry={() => reset().catch(onErrorIgnore)} />;
  return isInitializing && <ActivityIndicator aria-label="Loading" color={Colors.Gray3} />;
};
