/*
 * Draws the menu of tools for phones and tablets as one scrolling page, with a titled block per
 * section of devtoolsList and a button per item. Pressing a button hands the whole item to
 * openDevtool. No state is kept here: content and order come straight from the list, and the only
 * condition is the devtools flag.
 */
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { safeAreaTop } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { DevtoolsTypeEnum } from './DevtoolsTypeEnum'
import { devtoolsList } from './devtoolsList'
import { DTButtonBackMobile } from './frame/DTButtonBack'
import { DTButtonList } from './frame/DTButtonList'
import { DTButtonMobile, SIDE_INSET } from './frame/DTButtonMobile'
import { DTLabel, DTLabelSmall } from './frame/DTLabel'
import { MockDataButtonMobile } from './frame/MockDataButton'
import { openDevtool } from './openDevtool'

export const DevtoolsScreenMobile = observer(() => {
  // With the flag off the screen stays empty, without even the back button.
  if (!getDevtoolsEnabled()) return null
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <DTButtonBackMobile />
      <DTLabel>DevTools</DTLabel>
      {devtoolsList.map(({ title, items }, section) => (
        <View key={title} style={section > 0 && styles.section}>
          <DTLabelSmall>{title}</DTLabelSmall>
          <DTButtonList>
            {items.map((item, index) => {
              const Button = item.type === DevtoolsTypeEnum.mockData ? MockDataButtonMobile : DTButtonMobile
              // The sum section + index is 0 just for the first item of the first section, so one
              // button gets initialFocus; the first item of the second section already gives 1.
              return (
                <Button
                  key={item.title}
                  title={item.title}
                  initialFocus={section + index === 0}
                  containerStyle={styles.entry}
                  onPress={() => openDevtool(item)}
                />
              )
            })}
          </DTButtonList>
        </View>
      ))}
    </ScrollView>
  )
})

/**
 * The top padding follows the safe area but never drops below 22: an inset of 47 gives 47, an
 * inset of 0 gives 22.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.darkBlue },
  content: { paddingTop: Math.max(safeAreaTop, 22), paddingHorizontal: SIDE_INSET, paddingBottom: 40 },
  section: { marginTop: 40 },
  // The accent colour is reserved for the buttons inside the tools.
  entry: { backgroundColor: COLORS.light20 },
})
