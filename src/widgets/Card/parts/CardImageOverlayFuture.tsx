import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import type { FutureLabel } from '../CardData'

export const CardImageOverlayFuture = ({ firstLine, secondLine, theme }: FutureLabel & { theme: Theme }) => {
  const font = font600(theme.fontSize, theme.textColor)
  return (
    <>
      <FastText style={font}>{firstLine}</FastText>
      {secondLine ? <FastText style={font}>{secondLine}</FastText> : null}
    </>
  )
}
