import { Screens } from '@/navigation/Screens'
import { transparentModalWithoutAnimationScreenOptions } from '@/navigation/screenOptions'
import { Group, Screen } from '../Stack'

export const devtoolsRoutesTV = (
  <Group>
    <Screen
      name={Screens.DevtoolsScreen}
      getComponent={() => require('@/devtools/DevtoolsScreenTV').DevtoolsScreenTV}
    />
    <Screen
      name={Screens.DevtoolsItemScreen}
      getComponent={() => require('@/devtools/DevtoolsItemScreen').DevtoolsItemScreenTV}
    />
    <Screen
      name={Screens.DemoScreenWithFocus}
      getComponent={() => require('@/devtools/focus/DemoScreenWithFocus').DemoScreenWithFocus}
    />
    <Screen
      name={Screens.DemoScreenWithFocusHistory}
      getComponent={() => require('@/devtools/focus/DemoScreenWithFocusHistory').DemoScreenWithFocusHistory}
    />
    <Group screenOptions={transparentModalWithoutAnimationScreenOptions}>
      <Screen
        name={Screens.DemoModalWithFocus}
        getComponent={() => require('@/devtools/focus/DemoModalWithFocus').DemoModalWithFocus}
      />
    </Group>
  </Group>
)
