import { createContext } from 'react'

/** A screen, or a popup over one: arrows stay inside the layer in front. */
export interface FocusLayer {
  /** The key of the screen whose focus record the layer's views join. */
  screen: string
}

/** The layer that a view is rendered in, also through portals. Undefined outside wrapped screens and scopes. */
export const FocusLayerContext = createContext<FocusLayer | undefined>(undefined)
