import { of } from 'rxjs';
import type { ShowRef } from '@/domain/show/ShowRef';
import { useObservable } from '@/services/observables/useObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isSendItemAvailableShowRef } from '@/services/sendItems/SendItemServiceHelper';

/** A sent item as it stands now; null until that is known. */
export const useSentItem = (showRef: ShowRef, id: string) => {
  const { sendItemServiceHelper } = useServiceFactory();
  return useObservable(
    isSendItemAvailableShowRef(showRef) ? sendItemServiceHelper.getSendItemById(showRef, id) : of(null),
    `sendItem-${id}`,
    null,
  );
};
