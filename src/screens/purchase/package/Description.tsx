import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { dip, isPhone, isTablet, isTV } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { PURCHASE_BACK_TO_ACC_SCALE, PURCHASE_DESCRIPTION_SCALE, PURCHASE_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import type { PackageData } from './useSubscriptionPurchase'

export const Description = ({ theme, data }: { theme: Theme; data: PackageData }) => {
  const { fontSize, textColor, focusColor } = theme
  const { title, description, purchaseDate, isPurchaseAllowed } = data
  return (
    <View style={styles.section}>
      {isTablet && !(purchaseDate && isPurchaseAllowed) ? (
        <ButtonMobile
          theme={theme}
          title={i18n.t('page.Purchase.backToAccountPage')}
          titleFontSize={fontSize * PURCHASE_BACK_TO_ACC_SCALE}
          textStyle={{ color: focusColor }}
          icon={<Icon name="arrowLeft" style={[styles.arrow, { tintColor: focusColor }]} />}
          style={styles.accountLink}
          containerStyle={styles.accountLinkBody}
          onPress={navigationServices.goBack}
        />
      ) : null}
      {title && !isPhone ? (
        <FastText numberOfLines={2} style={font600(fontSize * PURCHASE_TITLE_SCALE, textColor)}>
          {title}
        </FastText>
      ) : null}
      {description ? (
        <FastText
          numberOfLines={isTV ? 5 : undefined}
          style={[styles.description, font400(fontSize * PURCHASE_DESCRIPTION_SCALE, textColor)]}
        >
          {description}
        </FastText>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  section: isTV ? { height: '41%', gap: dip(24) } : { gap: 12, marginBottom: 20 },
  accountLink: { alignSelf: 'flex-start' },
  accountLinkBody: { paddingHorizontal: 0, backgroundColor: COLORS.transparent },
  arrow: { width: 10, height: 15, marginEnd: 8 },
  description: { minHeight: isTablet ? 78 : undefined },
})
