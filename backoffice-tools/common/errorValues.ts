import { map, type ObservableInput, type OperatorFunction, of, switchMap } from 'rxjs'

/** `switchMap` after a step that gives its failure as a value: an error skips `next` and stays the value. */
export const switchMapUnlessError = <T, R>(
  next: (value: T) => ObservableInput<R>,
): OperatorFunction<T | Error, R | Error> => switchMap(value => (value instanceof Error ? of(value) : next(value)))

/** Turns an error that came as a value back into a failure. */
export const failOnErrorValue = <T>(): OperatorFunction<T | Error, T> =>
  map(value => {
    if (value instanceof Error) throw value
    return value
  })
