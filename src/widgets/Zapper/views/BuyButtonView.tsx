import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'

/** Only a label: OK on the zapper's bar opens the details, where the channel is bought. */
export const BuyButtonView = ({ theme: { focusColor, btnTextColor, btnFontSize } }: { theme: Theme }) => (
  <FastView style={[styles.label, { backgroundColor: focusColor }]} testID="zapperBuy">
    <Icon name="shoppingCart" style={{ tintColor: btnTextColor }} noFade />
    <FastText style={font600(btnFontSize, btnTextColor)}>{i18n.t('page.ProgramDetails.buy')}</FastText>
  </FastView>
)

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    right: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: dip(10),
    paddingHorizontal: dip(30),
    paddingVertical: dip(15),
    borderRadius: dip(4),
  },
})
