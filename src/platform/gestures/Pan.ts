import type { PropsWithChildren } from 'react'

/** Points from where the finger came down, and points per second. */
export interface Pan {
  translationX: number
  translationY: number
  velocityX: number
  velocityY: number
}

export type PanAreaProps = PropsWithChildren<{ onMove(pan: Pan): void; onEnd(pan: Pan): void }>
