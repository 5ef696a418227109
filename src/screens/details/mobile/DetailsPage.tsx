import { LinearGradient } from 'expo-linear-gradient'
import type { ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { isPhone, isTablet, safeAreaTop } from '@/platform/device'
import { addAlpha, COLORS } from '@/ui/colors'
import { testIds } from '@/ui/testIds'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { DetailsBackground } from '../widgets/DetailsBackground'
import type { WidgetProps } from '../widgets/widgetLayout'
import { useReturnToPlace } from './useReturnToPlace'

export const PAGE_INSET = isTablet ? 25 : 16

const NO_ITEMS: never[] = []

/** The scrolling page of phones and tablets. On a phone the content scrolls beneath the header. */
export const DetailsPage = ({ theme, children }: WidgetProps & { children: ReactElement }) => (
  <View
    style={[styles.screen, { backgroundColor: theme.backgroundColor }]}
    testID={testIds.detailsScreen.detailsScreenContainer}
  >
    <DetailsBackground theme={theme} />
    <MobileHeader
      theme={theme}
      withBackBtn
      headerStyles={[styles.header, isPhone && styles.overlaidHeader]}
      backButtonContainerStyle={isPhone && styles.backOverPicture}
    />
    {/* A list, not a scroll view: only inside a list can the episode list tell which of its rows are visible. */}
    <FlatList
      {...useReturnToPlace()}
      data={NO_ITEMS}
      renderItem={null}
      ListHeaderComponent={children}
      showsVerticalScrollIndicator={false}
      style={isPhone && styles.belowStatusBar}
      contentContainerStyle={styles.content}
    />
    <LinearGradient
      colors={[addAlpha(theme.backgroundColor, 0), theme.backgroundColor]}
      style={styles.bottomGradient}
    />
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  header: { backgroundColor: COLORS.transparent },
  overlaidHeader: { position: 'absolute', zIndex: 1 },
  backOverPicture: { borderRadius: 22, backgroundColor: COLORS.dark40 },
  belowStatusBar: { marginTop: safeAreaTop },
  content: { flexGrow: 1, paddingBottom: 140 },
  bottomGradient: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80, pointerEvents: 'none' },
})
