import { i18n } from '@/localization/i18n'
import { isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { isNoLimit } from './ageLooks'

/** The sentence that describes an age limit. */
export const Header = ({ restrictedAge, theme }: { restrictedAge: string; theme: Theme }) => {
  const [size, color] = isTV ? [theme.fontSize, theme.textColor] : [14, COLORS.grayscale6]
  const [regular, bold] = [font400(size, color), font700(size, color)]
  if (!restrictedAge || isNoLimit(restrictedAge))
    return (
      <FastText style={regular}>
        <FastText style={isTV ? bold : regular}>{i18n.t('page.Parental.restriction')}</FastText>
        {', '}
        {i18n.t('page.Parental.beWatched')}
      </FastText>
    )
  return (
    <FastText style={regular}>
      {i18n.t('page.Parental.lockContent')}{' '}
      <FastText style={bold}>{i18n.t('page.Parental.ageAndBelow', { currentParentalAge: restrictedAge })}</FastText>
    </FastText>
  )
}
