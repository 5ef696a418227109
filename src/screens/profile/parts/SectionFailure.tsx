import { StyleSheet, View } from 'react-native'
import { useServiceReturn } from '@/errors/useServiceReturn'
import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { SETTINGS_MENU_ITEM_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { useSectionFocus } from '../focus/useSectionFocus'

interface SectionFailureProps {
  theme: Theme
  onRetry: () => void
}

interface LoadFailureProps extends SectionFailureProps {
  nextFocusLeft?: FocusableId | undefined
}

const RETRY_ID = { group: FocusableGroups.errorModalButtons, id: 'retrySection' }

const RetryButtonTV = ({ theme, onRetry, nextFocusLeft }: LoadFailureProps) => (
  <ButtonV2
    theme={theme}
    title={i18n.t('page.Error.tryAgain')}
    focusableId={RETRY_ID}
    requestFocus
    nextFocusLeft={nextFocusLeft}
    onPress={onRetry}
    testID="retrySection"
  />
)

const RetryButtonMobile = ({ theme, onRetry }: SectionFailureProps) => (
  <ButtonMobile theme={theme} title={i18n.t('page.Error.tryAgain')} onPress={onRetry} testID="retrySection" />
)

const RetryButton = isTV ? RetryButtonTV : RetryButtonMobile

/** Stands in for data that couldn't be loaded, on a screen of its own. */
export const LoadFailure = (props: LoadFailureProps) => {
  useServiceReturn(props.onRetry)
  return (
    <View style={styles.block}>
      <FastText style={font400(props.theme.fontSize * SETTINGS_MENU_ITEM_SCALE, props.theme.textColor)}>
        {i18n.t('page.Settings.loadFailed')}
      </FastText>
      <RetryButton {...props} />
    </View>
  )
}

const SectionFailureTV = (props: SectionFailureProps) => (
  <LoadFailure {...props} nextFocusLeft={useSectionFocus({ defaultId: RETRY_ID })} />
)

/** The same in a section of the profile, whose menu Left and Back lead to. */
export const SectionFailure = isTV ? SectionFailureTV : LoadFailure

const styles = StyleSheet.create({
  block: { alignItems: isTV ? 'flex-start' : 'center', gap: dip(30), padding: isTV ? 0 : 30 },
})
