import { Screens } from '@/navigation/Screens'
import { transparentModalWithoutAnimationScreenOptions } from '@/navigation/screenOptions'
import { Screen } from './Stack'

/** In every stack: a boot, a sign-in and a return to the foreground all check the household. */
export const migrationRoute = (
  <Screen
    name={Screens.MigrationErrorScreen}
    options={transparentModalWithoutAnimationScreenOptions}
    getComponent={() => require('@/screens/migration/MigrationErrorScreen').MigrationErrorScreen}
  />
)
