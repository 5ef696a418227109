import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { getItemColor, getItemOpacity, type ItemState } from './ItemState'

interface TopMenuTitleProps extends ItemState {
  text: string | undefined
  theme: Theme
}

export const TopMenuTitle = ({ text, theme, ...state }: TopMenuTitleProps) =>
  text ? (
    <FastText style={[font600(33, getItemColor(state.active, theme.focusColor)), { opacity: getItemOpacity(state) }]}>
      {text}
    </FastText>
  ) : null
