import { StyleSheet, type TextStyle, View } from 'react-native'
import { AccessSubType, type EnterPinPopupParams } from '@/parental/pinConstants'
import { deviceSelect, dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'

const BADGE_SIZE = deviceSelect({ tv: dip(60), tablet: 26, phone: 22 })

interface PinSubtitleProps extends Pick<EnterPinPopupParams, 'subType' | 'parentalRating'> {
  title?: string | undefined
  text?: string | undefined
  textStyle: TextStyle
  ratingStyle: TextStyle
}

/** The popup's subtitle, followed by the content's age rating where that is why the PIN is asked for. */
export const PinSubtitle = ({ title, text, textStyle, subType, parentalRating, ratingStyle }: PinSubtitleProps) => (
  <View style={styles.row}>
    {/* Some kinds have the same text for both. */}
    {text && text !== title ? <FastText style={[styles.text, textStyle]}>{`${text} `}</FastText> : null}
    {subType === AccessSubType.Parental && parentalRating !== undefined ? (
      <View style={styles.badge}>
        <FastText style={ratingStyle}>{`${parentalRating}+`}</FastText>
      </View>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: BADGE_SIZE,
    maxWidth: '100%',
  },
  text: { flexShrink: 1, textAlign: 'center' },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    marginStart: BADGE_SIZE / 6,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.light10,
  },
})
