import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { TITLE_ICON_SIZES } from '@/programmes/iconSizes'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { testIds } from '@/ui/testIds'
import { DETAIL_TITLE_SCALE, DETAILS_LIVE_SCALE, DETAILS_SUBTITLE_SCALE } from '@/ui/textScales'
import { type WidgetProps, widgetStyles } from './widgetLayout'

export const LiveBadge = ({ fontSize }: { fontSize: number }) => (
  <View style={styles.badge}>
    <FastText style={font600(fontSize * DETAILS_LIVE_SCALE, COLORS.grayscale6)}>
      {i18n.t('page.Program.live')?.toUpperCase()}
    </FastText>
  </View>
)

/** The poster beside it can leave little width. */
export const DetailsTitle = observer(({ theme, maxLines = 3 }: WidgetProps & { maxLines?: number }) => {
  const data = detailsStore.metadata?.title
  if (!data) return null
  return (
    <View style={[styles.row, widgetStyles.wrapping]}>
      <FastText
        numberOfLines={maxLines}
        style={[font700(theme.fontSize * DETAIL_TITLE_SCALE, theme.textColor), widgetStyles.shrinking]}
        testID={testIds.detailsScreen.detailsScreenTitle}
      >
        {data.title}
      </FastText>
      {data.iconName && <Icon name={data.iconName} style={[styles.icon, TITLE_ICON_SIZES[data.iconName]]} />}
      {data.isLive && <LiveBadge fontSize={theme.fontSize} />}
    </View>
  )
})

/** The original title. */
export const DetailsSubtitle = observer(({ theme }: WidgetProps) => {
  const originalName = detailsStore.metadata?.subtitle?.originalName
  if (!originalName) return null
  const font = font400(theme.fontSize * DETAILS_SUBTITLE_SCALE, theme.textColor)
  return (
    <FastText numberOfLines={1} style={[font, widgetStyles.secondary, styles.subtitle]}>
      {String(originalName)}
    </FastText>
  )
})

const MARK_GAP = isTV ? dip(20) : 7

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: MARK_GAP },
  icon: { flexShrink: 0 },
  badge: {
    justifyContent: 'center',
    height: isTV ? dip(32) : undefined,
    marginTop: isTV ? dip(12) : 2,
    paddingHorizontal: isTV ? dip(12) : 5,
    borderRadius: dip(4),
    backgroundColor: COLORS.red,
  },
  subtitle: { maxWidth: '90%' },
})
