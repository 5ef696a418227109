export type StartPosition =
  | { type: 'BEGINNING' | 'BOOKMARK' }
  /** `isOwnPlace`: where this device has left the title. Another one may have gone on from there. */
  | { type: 'TIME'; timeSeconds: number; isOwnPlace?: boolean }
