import type { DmsRecord } from './toDmsRecord'

/** The operator's configuration, empty until the application has loaded it. Read it at each use: it is replaced. */
export let QeLDms: DmsRecord | undefined

export const qelSetDMS = (record: DmsRecord) => {
  QeLDms = record
}
