import type { Program } from '@integration'
import type { Theme } from '@/ui/theme/Theme'

export interface MaxiPartProps {
  theme: Theme
  /** What the hero rail's first channel shows. A part falls back to it until the player store has its own values. */
  heroRailFirstProgram?: Program | undefined
}
