/*
 * Tells the viewer on a phone or tablet which title is being rented, at what price and for how
 * long. Title and terms are read from the details screen's asset at each render, and the route
 * gives just the index of the option. The PIN heading goes once isAnswered is set.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { POPUP_TITLE_SCALE } from '@/ui/textScales'
import { withColon } from '../../withColon'
import { getRentedAsset } from '../getRentedAsset'
import type { ContentForPurchaseProps } from '../rentProps'
import { getPriceLabel, getRentHourLabel } from '../rentTexts'
import { PopupText } from './PopupText'

export const ContentForPurchaseMobile = observer(({ theme, rentOptionIndex, isAnswered }: ContentForPurchaseProps) => {
  const asset = getRentedAsset()
  // Other details may have replaced the title while this screen was covered.
  if (!asset) return null
  // An index without an option gives undefined here, and the row with price and period is then
  // left out.
  const option = asset.rents[rentOptionIndex]?.data
  const period = getRentHourLabel(option?.viewLifeCycle)
  return (
    <View style={styles.header}>
      {isAnswered ? null : (
        <View style={styles.title}>
          <PopupText theme={theme} scale={POPUP_TITLE_SCALE}>
            {i18n.t('page.Purchase.enterPurchasePin')}
          </PopupText>
        </View>
      )}
      <PopupText theme={theme}>{withColon(i18n.t('page.Purchase.youAreRenting'))}</PopupText>
      <PopupText theme={theme} bold>
        {asset.data.title}
      </PopupText>
      {option ? (
        <View style={styles.terms}>
          <PopupText theme={theme} bold>
            {getPriceLabel(option.price)}
          </PopupText>
          {period ? <PopupText theme={theme}>{`/ ${period}`}</PopupText> : null}
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  header: { gap: 4 },
  title: { marginBottom: 12, marginHorizontal: 28 },
  terms: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
})
