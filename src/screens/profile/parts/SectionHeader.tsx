import { StyleSheet } from 'react-native'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { TOP_BAR_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'

/** The header of a section's screen on phones and tablets. */
export const SectionHeader = ({ theme, title }: { theme: Theme; title: string | undefined }) => (
  <MobileHeader
    theme={theme}
    withBackBtn
    centerContent={
      <FastText numberOfLines={1} style={[font700(theme.fontSize * TOP_BAR_SCALE, theme.textColor), styles.title]}>
        {title}
      </FastText>
    }
  />
)

const styles = StyleSheet.create({
  // Takes all the width that the header's sides would share.
  title: { flexGrow: 1000, flexShrink: 1, marginLeft: 3 },
})
