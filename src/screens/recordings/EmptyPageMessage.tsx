import { StyleSheet, View } from 'react-native'
import { i18n } from '../../localization/i18n'
import { COLORS } from '../../ui/colors'
import { FastText } from '../../ui/FastText'
import { font400 } from '../../ui/fonts'
import type { Theme } from '../../ui/theme/Theme'
import { tvOrMobile } from '../../widgets/Card/constants'

interface EmptyPageMessageProps {
  theme: Theme
  /** The list is empty because it could not be loaded. */
  hasFailed?: boolean | undefined
}

export const EmptyPageMessage = ({ theme, hasFailed }: EmptyPageMessageProps) => (
  <View style={styles.panel} testID="emptyPageMessage">
    <FastText style={[font400(theme.fontSize, theme.textColor), styles.text]}>
      {i18n.t(hasFailed ? 'page.RecordingsList.loadFailed' : 'page.RecordingsList.emptyList')}
    </FastText>
  </View>
)

const styles = StyleSheet.create({
  panel: {
    height: tvOrMobile(190, 136),
    paddingTop: tvOrMobile(75, 60),
    marginHorizontal: tvOrMobile(100, 0),
    marginTop: tvOrMobile(68, 20),
    backgroundColor: COLORS.light10,
  },
  text: { textAlign: 'center', paddingHorizontal: 15 },
})
