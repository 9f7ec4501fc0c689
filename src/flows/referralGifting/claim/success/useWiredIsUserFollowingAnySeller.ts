import { catchError, defer, map, of } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Undefined until it is known. A failed request counts as false, so that the user isn't stuck on the page. */
export const useWiredIsUserFollowingAnySeller = ({ id }: Profile) => {
  const { referralServiceHelper } = useServiceFactory();
  return useLocalObservable(
    () =>
      defer(() => referralServiceHelper.searchFollowedSellers(id, { pageNo: 1, pageSize: 1 })).pipe(
        map(({ data }) => data.rows.length > 0),
        catchError(() => of(false)),
      ),
    [referralServiceHelper, id],
  );
};
