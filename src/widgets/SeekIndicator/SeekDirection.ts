/**
 * Lists the directions once as values and derives the union type from them.
 */
export const SeekDirection = { LEFT: 'left', RIGHT: 'right', UP: 'up', DOWN: 'down' } as const

export type SeekDirection = (typeof SeekDirection)[keyof typeof SeekDirection]
