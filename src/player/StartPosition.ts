export type StartPosition = { type: 'BEGINNING' | 'BOOKMARK' } | { type: 'TIME'; timeSeconds: number }
