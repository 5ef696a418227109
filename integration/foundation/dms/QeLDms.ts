import type { DmsRecord } from './toDmsRecord'

/**
 * The operator's configuration for service functions, empty until the application has loaded it. Read it at each use:
 * it is replaced. Stores and views read the same from the `DmsStore`, which tells them of a new one.
 */
export let QeLDms: DmsRecord | undefined

export const qelSetDMS = (record: DmsRecord) => {
  QeLDms = record
}
