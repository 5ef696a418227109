import { firstValueFrom, type Observable } from 'rxjs'

/** The first value of a stream, or nothing when it ends without one. It may take for ever: see `firstValueInTime`. */
export const firstValue = <T>(stream: Observable<T>): Promise<T | undefined> =>
  firstValueFrom(stream, { defaultValue: undefined })
