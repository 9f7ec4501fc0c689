import { blockedUserCollectionRef } from '@/appComponents/currentShow/showCollections';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useObservable } from '@/services/observables/useObservable';
import { existsForMe$ } from './existsForMe$';

/** Whether the signed-in user is blocked from commenting on the show. False until it is known. */
export const useAmIBlocked = (show: CurrentShow) =>
  useObservable(
    () => existsForMe$((me) => blockedUserCollectionRef(show, me)),
    `am-I-blocked-${showInfo(show).identifier}`,
    false,
  );
