import type { RailStoreV2 } from '@integration'
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { ButtonTV, type ButtonTVProps } from '@/ui/buttons/ButtonTV'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Spinner } from '@/ui/Spinner'
import { SUBTITLE_SCALE } from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { getIsRailsReady } from './pageRails'

export const RETRY_FOCUSABLE_ID = { group: 'emptyPage', id: 'retry' }

/** The service may take four times its time limit to fail, and nobody waits that long with nothing to press. */
const SLOW_MS = 8000

const useIsSlow = (isLoading: boolean): boolean => {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    if (!isLoading) return
    const timer = setTimeout(() => setIsSlow(true), SLOW_MS)
    return () => clearTimeout(timer)
  }, [isLoading])
  return isLoading && isSlow
}

interface RailsPendingProps extends Pick<ButtonTVProps, 'requestFocus' | 'nextFocusUp'> {
  rails: readonly RailStoreV2[]
  isRailsReady: boolean
}

/** Stands in for a page's rails while they load, and when all of them are empty or have failed. */
export const RailsPending = observer(({ rails, isRailsReady, ...focus }: RailsPendingProps) => {
  const isSlow = useIsSlow(!isRailsReady)
  const spinner = <Spinner size={isTV ? dip(64) : 32} />
  if (!isRailsReady && !isSlow) return <View style={styles.area}>{spinner}</View>

  const theme = getRootTheme()
  const button = {
    theme,
    title: i18n.t('page.Error.tryAgain'),
    loading: isRailsReady && !getIsRailsReady(rails),
    testID: 'retryPage',
    // The list loads every rail that is not ready.
    onPress: () =>
      runInAction(() => {
        for (const rail of rails) if (isRailsReady || !rail.isReady) rail.resetStore()
      }),
  }
  return (
    <View style={styles.area} testID="emptyPage">
      {isRailsReady ? (
        <FastText style={[font400(theme.fontSize * SUBTITLE_SCALE, theme.textColor), styles.message]}>
          {i18n.t(rails.some(rail => rail.hasLoadFailed) ? 'page.Settings.loadFailed' : 'page.Base.empty')}
        </FastText>
      ) : (
        spinner
      )}
      {isTV ? <ButtonTV {...button} {...focus} focusableId={RETRY_FOCUSABLE_ID} /> : <ButtonMobile {...button} />}
    </View>
  )
})

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    minHeight: deviceSelect({ tv: dip(300), tablet: 200, phone: 200 }),
    alignItems: 'center',
    justifyContent: 'center',
    gap: dip(32),
    paddingHorizontal: dip(32),
  },
  message: { textAlign: 'center' },
})
