import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { pressBackArrow } from '@/navigation/pressBackArrow'
import { isTablet } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { PLAYER_CHANNEL_SCALE, PLAYER_SCHEDULE_SCALE, PLAYER_SERIES_SCALE, PLAYER_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { getHeaderTexts } from '../getHeaderTexts'
import { CustomizableButtonMobile } from './CustomizableButtonMobile'

const WHITE = COLORS.grayscale6

interface PlayerHeaderProps {
  theme: Theme
  activateUIIfOff(): boolean
}

export const PlayerHeader = observer(({ theme: { fontSize }, activateUIIfOff }: PlayerHeaderProps) => {
  const { recordType } = playerStore
  const { channelName, schedule, title, episode } = getHeaderTexts()
  const goBack = (): void => {
    if (!activateUIIfOff()) pressBackArrow()
  }
  return (
    <View style={styles.header}>
      <CustomizableButtonMobile
        style={styles.back}
        onPress={goBack}
        testID="player-back"
        aria-label={i18n.t('common.back')}
      >
        <Icon name="arrowLeft" style={styles.backIcon} />
      </CustomizableButtonMobile>
      <View style={styles.block} testID="playerHeader">
        {title ? (
          <View style={styles.row}>
            <FastText style={[font700(fontSize * PLAYER_TITLE_SCALE, WHITE), styles.shrinking]} numberOfLines={1}>
              {title}
            </FastText>
            {recordType ? <Icon name={recordType} style={styles[recordType]} /> : null}
          </View>
        ) : null}
        {episode ? (
          <FastText style={font400(fontSize * PLAYER_SERIES_SCALE, WHITE)} numberOfLines={1}>
            {episode}
          </FastText>
        ) : null}
        <View style={[styles.row, styles.wrapping]}>
          {channelName ? (
            <FastText
              style={[font700(fontSize * PLAYER_CHANNEL_SCALE, COLORS.grayscale5), styles.shrinking]}
              numberOfLines={1}
            >
              {channelName}
            </FastText>
          ) : null}
          {schedule ? <FastText style={font400(fontSize * PLAYER_SCHEDULE_SCALE, WHITE)}>{schedule}</FastText> : null}
        </View>
      </View>
    </View>
  )
})

const recordMark = { height: isTablet ? 13 : 10, tintColor: COLORS.recordRed }

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 12, left: 8, right: 30, flexDirection: 'row', pointerEvents: 'box-none' },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  backIcon: { width: 13, height: 21 },
  block: { flex: 1, gap: 2, paddingTop: 12, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  /** Beside a long channel name there is no room for the schedule. */
  wrapping: { flexWrap: 'wrap', rowGap: 2 },
  shrinking: { flexShrink: 1, maxWidth: '100%' },
  record: { ...recordMark, width: isTablet ? 13 : 10 },
  recordSeries: { ...recordMark, width: isTablet ? 24 : 18 },
})
