import { forkJoin, type Observable, of } from 'rxjs'

/** Runs all at once and gives their values in order. Unlike `forkJoin`, it gives an empty list for no streams. */
export const joinAll = <T>(streams: Observable<T>[]): Observable<T[]> => (streams.length ? forkJoin(streams) : of([]))
