import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { DETAILS_DEFAULT_FOCUSABLE_CREDENTIALS, DETAILS_MORE_BUTTON_CREDENTIALS } from '@/focus/knownFocusables'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { DETAILS_MORE_TEXT_SCALE, DETAILS_SYNOPSYS_SCALE } from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { type WidgetProps, widgetStyles } from '../widgets/widgetLayout'
import { MAX_DETAILS_DESCRIPTION_LINES, useMoreButton } from './useMoreButton'

const MORE = DETAILS_MORE_BUTTON_CREDENTIALS

export const DetailsDescription = observer(({ theme }: WidgetProps) => {
  const { description, seasonEpisode } = detailsStore.metadata?.description ?? {}
  const prefix = seasonEpisode ? `${seasonEpisode} |` : ''
  const more = useMoreButton(prefix.length, description)
  if (!prefix && !description) return null
  const size = theme.fontSize * DETAILS_SYNOPSYS_SCALE

  return (
    <View style={[widgetStyles.spaced, styles.block]} onLayout={more.onLayout}>
      <FastText
        numberOfLines={more.isCollapsed ? 0 : MAX_DETAILS_DESCRIPTION_LINES}
        onTextLayout={more.onTextLayout}
        style={[font400(size, theme.textColor), { marginBottom: more.bottomGap }]}
        testID="detailsDescription"
      >
        {prefix ? <FastText style={font700(size, theme.textColor)}>{`${prefix} `}</FastText> : null}
        {more.description || description}
      </FastText>
      {more.shouldShowBtn && (
        <View style={[styles.place, more.moreBtnPosition]} onLayout={more.onMoreButtonLayout}>
          <ButtonV2
            focusableId={MORE}
            nextFocusUp={MORE}
            nextFocusLeft={MORE}
            nextFocusRight={MORE}
            nextFocusDown={DETAILS_DEFAULT_FOCUSABLE_CREDENTIALS}
            theme={getRootTheme()}
            title={i18n.t(more.isCollapsed ? 'page.ProgramDetails.less' : 'page.ProgramDetails.more')}
            titleFontSize={theme.fontSize * DETAILS_MORE_TEXT_SCALE}
            titleFontModificator={font700}
            titleFocusedFontModificator={font700}
            style={[styles.touchArea, more.bottomGap > 0 && styles.onOwnLine]}
            containerStyle={[styles.button, { height: more.lineHeight }]}
            onPress={more.onMoreButtonPress}
            testID="detailsMore"
          />
        </View>
      )}
    </View>
  )
})

const GAP = isTV ? dip(25) : 5
/** Above and below the button, for fingers. */
const TOUCH_PADDING = isTV ? 0 : 14

const styles = StyleSheet.create({
  block: { maxWidth: isTV ? dip(930) : undefined },
  place: { position: 'absolute', flexDirection: 'row', marginTop: -TOUCH_PADDING },
  touchArea: { marginStart: GAP, paddingVertical: TOUCH_PADDING },
  // The gap only changes sides: a change of width could move the button back to the line above.
  onOwnLine: { marginStart: 0, marginEnd: GAP },
  button: { paddingHorizontal: isTV ? dip(16) : 5 },
})
