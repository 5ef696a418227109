import type { Bookmark } from '@integration'

export type StartPosition =
  | { type: 'BEGINNING' }
  /** `shown`: what the card or the details say, while the service doesn't. */
  | { type: 'BOOKMARK'; shown?: Bookmark | undefined }
  /** `isOwnPlace`: where this device has left the title. Another one may have gone on from there. */
  | { type: 'TIME'; timeSeconds: number; isOwnPlace?: boolean }
