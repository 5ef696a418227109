import type { Subject } from 'rxjs'

/** Ends every load that was given the signal. A signal serves only once. */
export const fireCancelSignal = (signal: Subject<void>) => {
  signal.next()
  signal.complete()
}
