import { distinctUntilChanged, map, shareReplay } from 'rxjs';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';
import { getUserGroupIds } from '@/domain/show/eventAccess';
import { currentUserReadonlyProfile$ } from './currentUserReadonlyProfile$';

/** The groups of the signed-in user. Visitors belong to everybody's. */
export const myUserGroups = currentUserReadonlyProfile$.pipe(
  map((profile) => (profile ? (profile.userGroupIds ?? []) : getUserGroupIds({}))),
  distinctUntilChanged<string[]>(isArrayEqual),
  shareReplay({ bufferSize: 1, refCount: true }),
);
