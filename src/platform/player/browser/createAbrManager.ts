import type Shaka from 'shaka-player/dist/shaka-player.dash-es2021'
import { noop } from '@/utils/noop'

/**
 * Shaka's own manager, which isn't given the video element: at every load it would add two listeners to it and keep
 * them until the player is destroyed. Without the element it chooses by bandwidth alone.
 */
export const createAbrManager = (shaka: typeof Shaka) =>
  Object.assign(new shaka.abr.SimpleAbrManager(), { setMediaElement: noop })
