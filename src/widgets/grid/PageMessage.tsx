import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { tvOrMobile } from '../Card/constants'

/** Takes the place of a grid that has no cards. */
export const PageMessage = ({ theme, text }: { theme: Theme; text: string | undefined }) => (
  <View style={styles.panel} testID="emptyPageMessage">
    <FastText style={[font400(theme.fontSize, theme.textColor), styles.text]}>{text}</FastText>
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
