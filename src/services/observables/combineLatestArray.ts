import { combineLatest, type Observable, of } from 'rxjs';

/** The latest values of all streams in their order. Without streams, emits an empty list immediately. */
export const combineLatestArray = <T>(streams: readonly Observable<T>[]): Observable<T[]> =>
  streams.length ? combineLatest([...streams]) : of([]);
