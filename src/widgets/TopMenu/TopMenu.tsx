import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { dip } from '@/platform/device'
import { TV_SAFE_AREA } from '@/ui/layout'
import { fadingEdges } from '@/ui/port/fadingEdges'
import { convertToTheme } from '@/ui/theme/screenThemes'
import { withLegibleFocusColor } from '@/ui/theme/shades'
import { Clock } from '../Clock'
import { AnimatedMenuGradient } from './components/AnimatedMenuGradient'
import { RightMenuItem } from './components/RightMenuItem'
import { TopMenuItem } from './components/TopMenuItem'
import { TOP_MENU_INSET } from './constants'
import { useMenuItems } from './hooks/useMenuItems'
import { useTopMenu } from './hooks/useTopMenu'
import { useTopMenuBackButton } from './hooks/useTopMenuBackButton'
import { useTopMenuHandleRCU } from './hooks/useTopMenuHandleRCU'
import type { TopMenuProps } from './TopMenuProps'

/** The television's navigation bar. It is one focusable view, with a highlight of its own. */
export const TopMenu = observer((props: TopMenuProps) => {
  const design = appStore.rootStore?.uiDesignElements
  const theme = useMemo(() => withLegibleFocusColor(convertToTheme(design)), [design])
  const menu = useTopMenu(props)
  const { leftViews, rightViews, isMenuFocused, hasFocus, onFocus, onBlur, onPress } = useMenuItems(menu, props)
  useTopMenuHandleRCU(menu, hasFocus)
  useTopMenuBackButton(menu, props, isMenuFocused)
  const { stripRef, onStripLayout, onItemLayout, hasMoreBefore, hasMoreAfter } = menu.strip

  return (
    <RenderProbe id="TopMenu">
      <AnimatedMenuGradient
        backgroundColor={theme.backgroundColor}
        isHidden={props.isHidden}
        withoutGradient={props.withoutGradient}
      >
        <View style={styles.strip} onLayout={onStripLayout}>
          <ScrollView
            ref={stripRef}
            horizontal
            scrollEnabled={false}
            focusable={false}
            showsHorizontalScrollIndicator={false}
            {...fadingEdges({ length: dip(100), start: hasMoreBefore, end: hasMoreAfter })}
          >
            {props.offline
              ? null
              : leftViews.map(({ id, name, image, displayType, active, focused, testID }, index) => (
                  <TopMenuItem
                    key={id}
                    title={name}
                    onLayout={onItemLayout}
                    {...{ index, image, displayType, active, focused, testID, theme }}
                  />
                ))}
          </ScrollView>
        </View>
        {rightViews.map(item => (
          <RightMenuItem key={item.screen} {...item} theme={theme} />
        ))}
        <Clock style={styles.clock} />
        <FocusableView
          focusableId={MENU_FOCUSABLE_CREDENTIALS}
          nextFocusLeft={MENU_FOCUSABLE_CREDENTIALS}
          nextFocusRight={MENU_FOCUSABLE_CREDENTIALS}
          nextFocusDown={props.nextFocusDown}
          requestFocus={props.requestMenuFocus}
          onFocus={onFocus}
          onBlur={onBlur}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
          testID="topMenu"
        />
      </AnimatedMenuGradient>
    </RenderProbe>
  )
})

const styles = StyleSheet.create({
  // With an item's own padding, the first title lines up with the rails.
  strip: { flex: 1, marginLeft: dip(70) },
  clock: { marginTop: TOP_MENU_INSET, marginLeft: dip(24), marginRight: TV_SAFE_AREA.horizontal },
})
