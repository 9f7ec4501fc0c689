import { combineLatest, type Observable, of } from 'rxjs';

/** The latest values of all streams in their order. No streams: an empty list at once. */
export const combineLatestArray = <T>(streams: readonly Observable<T>[]): Observable<T[]> =>
  streams.length ? combineLatest([...streams]) : of([]);
