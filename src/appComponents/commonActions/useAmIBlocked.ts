import { blockedUserCollectionRef } from '@/appComponents/currentShow/showCollections';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useObservable } from '@/services/observables/useObservable';
import { isMine$ } from './isMine$';

/** Whether the host keeps the signed-in user out of the talk. False until it is known. */
export const useAmIBlocked = (show: CurrentShow) =>
  useObservable(
    () => isMine$((me) => blockedUserCollectionRef(show, me)),
    `am-I-blocked-${showInfo(show).identifier}`,
    false,
  );
