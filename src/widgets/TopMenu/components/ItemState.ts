import { COLORS } from '@/ui/colors'

export interface ItemState {
  /** The item stands for the page that is shown. */
  active: boolean
  /** The bar has the focus and the highlight is on the item. */
  focused: boolean
}

export const getItemOpacity = ({ active, focused }: ItemState): number => (active || focused ? 1 : 0.7)

export const getItemColor = (active: boolean, focusColor: string | undefined): string =>
  (active && focusColor) || COLORS.grayscale6
