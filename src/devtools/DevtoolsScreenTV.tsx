/*
 * Shows the sections of devtoolsList side by side as equal columns of focusable buttons, and
 * decides where Back leads from the tools. Presses go through open, which sends one item to a
 * navigation route and passes the rest to openDevtool. Back goes through leaveTools, which the
 * list registers itself while it is mounted.
 */
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { useBackButton } from '@/platform/back/useBackButton'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { styleHelpers } from '@/ui/styleHelpers'
import { DevtoolsTypeEnum } from './DevtoolsTypeEnum'
import { type DevtoolsItem, devtoolsList } from './devtoolsList'
import { DTButtonBackTV } from './frame/DTButtonBack'
import { DTButtonList } from './frame/DTButtonList'
import { DTButtonTV } from './frame/DTButtonTV'
import { DTLabel, DTLabelSmall } from './frame/DTLabel'
import { MockDataButtonTV } from './frame/MockDataButton'
import { openDevtool } from './openDevtool'

/**
 * The focus management item needs real screens to navigate between, so its route is opened and the
 * Component it carries in the list is not used here.
 */
const open = (item: DevtoolsItem): void => {
  if (item.type === DevtoolsTypeEnum.focusManagement) navigationServices.navigate(Screens.DemoScreenWithFocusHistory)
  else openDevtool(item)
}

/** Leads to the home page. Before sign-in and offline there is none, and Back goes one screen back. */
const leaveTools = (): boolean => {
  // The order decides: with the main stack in the history, Back goes to the home page even if a
  // single step back were possible too. The root is replaced only when there is nothing to go back
  // to.
  if (navigationServices.isInHistory(Screens.AppMainStack)) navigateToBaseScreen()
  else if (navigationServices.canGoBack()) navigationServices.goBack()
  // The top menu has put the tools in the place of the offline screen.
  else navigationServices.replaceRoot(Screens.OfflineScreen)
  // One of the three branches has navigated by now, so the press is reported as handled.
  return true
}

const DevtoolsList = observer(() => {
  // Also receives Back while a tool is open above this screen.
  useBackButton(leaveTools)
  // This return has to stay below useBackButton. Hooks must run in the same order on every render,
  // and an earlier return would skip the hook whenever the flag is off.
  if (!getDevtoolsEnabled()) return null
  // Just the first item of the first column has section + index equal to 0 and asks for the focus.
  // Titles double as focus ids of the plain buttons, so they must be unique across all sections,
  // not only within one.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <DTButtonBackTV />
      <DTLabel style={styles.heading}>DevTools</DTLabel>
      <View style={styleHelpers.inline}>
        {devtoolsList.map(({ title, items }, section) => (
          <View key={title} style={styleHelpers.flexOne}>
            <DTLabelSmall>{title}</DTLabelSmall>
            <DTButtonList>
              {items.map((item, index) =>
                item.type === DevtoolsTypeEnum.mockData ? (
                  <MockDataButtonTV
                    key={item.title}
                    title={item.title}
                    style={styles.button}
                    onPress={() => open(item)}
                  />
                ) : (
                  <DTButtonTV
                    key={item.title}
                    title={item.title}
                    focusId={item.title}
                    requestFocus={section + index === 0}
                    style={styles.button}
                    onPress={() => open(item)}
                  />
                ),
              )}
            </DTButtonList>
          </View>
        ))}
      </View>
    </ScrollView>
  )
})

/**
 * Back is handled inside DevtoolsList, so the wrapper's default handler is turned off to keep the
 * two from answering the same press.
 */
export const DevtoolsScreenTV = withFocus(DevtoolsList, 'DevtoolsScreenTV', { disableDefaultBackHandler: true })

/**
 * The button width of 510 is below the maximum of 700 set in DTButtonTV, so it applies in full.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.darkBlue },
  content: { paddingTop: dip(35), paddingHorizontal: dip(60), paddingBottom: dip(40) },
  // Small enough for the longest section to fit on the screen.
  heading: { lineHeight: dip(66) },
  button: { width: dip(510) },
})
