/*
 * Shows the rented title on television with its poster, price and rental period. The asset comes
 * from the details store and the option from the index in the route, so both are looked up again
 * at each render. Unlike the mobile header, it ignores isAnswered and looks the same in every
 * step.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import {
  PIN_RENT_DURATION_SCALE,
  PIN_RENT_NAME_SCALE,
  PIN_RENT_PRICE_SCALE,
  PIN_RENT_TITLE_SCALE,
} from '@/ui/textScales'
import { withColon } from '../../withColon'
import { getRentedAsset } from '../getRentedAsset'
import type { ContentForPurchaseProps } from '../rentProps'
import { getPosterUrl, getPriceLabel, getRentHourLabel, RENT_POSTER_HEIGHT } from '../rentTexts'

export const ContentForPurchaseTV = observer(({ theme, rentOptionIndex }: ContentForPurchaseProps) => {
  const { fontSize, textColor } = theme
  const asset = getRentedAsset()
  // Happens when the details below no longer hold a title that can be rented.
  if (!asset) return null
  // A missing option hides the price and period, while the poster and name stay.
  const option = asset.rents[rentOptionIndex]?.data
  return (
    <View style={styles.header}>
      <FadeInImage source={{ uri: getPosterUrl(asset) }} resizeMode="cover" style={styles.poster} />
      <View style={styles.texts}>
        <FastText style={font400(fontSize * PIN_RENT_TITLE_SCALE, textColor)}>
          {withColon(i18n.t('page.Purchase.youArePurchasing'))}
        </FastText>
        <FastText numberOfLines={1} style={font600(fontSize * PIN_RENT_NAME_SCALE, textColor)}>
          {asset.data.title}
        </FastText>
        {option ? (
          <View style={styles.terms}>
            <FastText style={font600(fontSize * PIN_RENT_PRICE_SCALE, textColor)}>
              {getPriceLabel(option.price)}
            </FastText>
            <FastText style={font400(fontSize * PIN_RENT_DURATION_SCALE, textColor)}>
              {getRentHourLabel(option.viewLifeCycle)}
            </FastText>
          </View>
        ) : null}
      </View>
    </View>
  )
})

/**
 * The poster box is a little wider than 2x3. At a width of 134 such an image is 201 high, so cover
 * cuts off 19 of its height to fill 182.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: dip(36), maxWidth: dip(1500) },
  poster: { width: dip(134), height: dip(RENT_POSTER_HEIGHT) },
  texts: { flexShrink: 1 },
  terms: { flexDirection: 'row', alignItems: 'baseline', gap: dip(15) },
})
