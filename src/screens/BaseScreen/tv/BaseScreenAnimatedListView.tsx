import type { IComputedValue } from 'mobx'
import { observer } from 'mobx-react-lite'
import type { ReactNode, RefObject } from 'react'
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native'
import { isAndroidTV } from '@/platform/device'
import { getSlideTransition, SlidingRow } from '@/ui/focusableList/SlidingRow'
import { styleHelpers } from '@/ui/styleHelpers'
import { SCREEN_HEIGHT } from '@/widgets/TopMenu/constants'
import { BASE_THROTTLE_KEY_EVENT } from './constants'

interface ColumnProps {
  animatedStyle: IComputedValue<ViewStyle>
  scrollViewRef: RefObject<ScrollView | null>
  children: ReactNode
}

const SLIDE = getSlideTransition(BASE_THROTTLE_KEY_EVENT)

const SlidingColumn = observer(({ animatedStyle, children }: ColumnProps) => (
  <SlidingRow style={[styles.column, SLIDE, animatedStyle.get()]}>{children}</SlidingRow>
))

/** Apple TV focuses nothing outside the screen unless a scroll view holds it. */
const ScrollingColumn = ({ scrollViewRef, children }: ColumnProps) => (
  <ScrollView
    ref={scrollViewRef}
    style={styleHelpers.flexOne}
    contentContainerStyle={styles.column}
    scrollEnabled={false}
    showsVerticalScrollIndicator={false}
  >
    {children}
  </ScrollView>
)

export const BaseScreenAnimatedListView = isAndroidTV ? SlidingColumn : ScrollingColumn

const styles = StyleSheet.create({
  column: { minHeight: SCREEN_HEIGHT },
})
