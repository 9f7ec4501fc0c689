import { distinctUntilChanged, map, shareReplay } from 'rxjs';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';
import { getUserGroupIds } from '@/domain/show/eventAccess';
import { currentUserReadonlyProfile$ } from './currentUserReadonlyProfile$';

/** The signed-in user's groups. Visitors are in the general one. */
export const myUserGroups = currentUserReadonlyProfile$.pipe(
  map((profile) => (profile ? (profile.userGroupIds ?? []) : getUserGroupIds({}))),
  distinctUntilChanged<string[]>(isArrayEqual),
  shareReplay({ bufferSize: 1, refCount: true }),
);
