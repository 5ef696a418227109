import { useEffect } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { useRouteParams } from '@/navigation/useRouteParams'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { SEASON_NUMBER_SCALE } from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { PopupCard } from '@/widgets/popups/PopupCard'
import { SeasonSelectModalCallbackId } from './useSeasonSelector'

const choose = (index: number) => {
  callbackManager.propagate(SeasonSelectModalCallbackId.confirm, index)
  navigationServices.goBack()
}

export const SeasonSelectModal = () => {
  const { currentSeason, options } = useRouteParams<'SeasonSelectModal'>()
  const theme = getRootTheme()
  const font = font400(theme.fontSize * SEASON_NUMBER_SCALE, theme.textColor)
  useEffect(() => () => callbackManager.unsubscribe([SeasonSelectModalCallbackId.confirm]), [])

  return (
    <PopupCard theme={theme} onClose={navigationServices.goBack} style={styles.card} testID="seasonSelectModal">
      <CloseButton onPress={navigationServices.goBack} color={theme.textColor} />
      <ScrollView>
        {options.map(({ seasonNumber }, index) => (
          <Pressable key={seasonNumber} role="button" onPress={() => choose(index)} style={styles.option}>
            {seasonNumber === currentSeason ? <Icon name="tick" style={styles.tick} /> : <View style={styles.tick} />}
            <FastText style={font}>{`${i18n.t('page.ProgramDetails.season') ?? ''} ${seasonNumber}`}</FastText>
          </Pressable>
        ))}
      </ScrollView>
    </PopupCard>
  )
}

const styles = StyleSheet.create({
  card: { maxHeight: 436, paddingTop: 48, paddingBottom: 16 },
  option: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 20, gap: 14 },
  tick: { width: 18, height: 18 },
})
