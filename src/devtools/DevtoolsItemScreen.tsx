import { useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { deviceSelect, dip, safeAreaTop } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { DTButtonBack } from './frame/DTButtonBack'
import { SIDE_INSET } from './frame/DTButtonMobile'
import type { Devtool } from './openDevtool'

export const DevtoolsItemScreenMobile = observer(() => {
  const { title, Component } = useRoute().params as Devtool
  if (!getDevtoolsEnabled()) return null
  return (
    // The key resets the scroll position when one tool replaces another.
    <ScrollView
      key={title}
      style={styles.screen}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <DTButtonBack />
      <FastText style={styles.title}>{title}</FastText>
      <Component />
    </ScrollView>
  )
})

export const DevtoolsItemScreenTV = withFocus(DevtoolsItemScreenMobile, 'DevtoolsItemScreenTV', {
  disableDefaultBackHandler: true,
})

const mobileStyles = {
  content: { paddingTop: Math.max(safeAreaTop, 22), paddingHorizontal: SIDE_INSET, paddingBottom: 40 },
  title: { ...font600(30, COLORS.grayscale6), marginBottom: 25 },
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.darkBlue },
  ...deviceSelect({
    tv: {
      content: { paddingTop: dip(35), paddingHorizontal: dip(60), paddingBottom: dip(60) },
      title: { ...font600(60, COLORS.grayscale6), marginBottom: dip(30) },
    },
    tablet: mobileStyles,
    phone: mobileStyles,
  }),
})
