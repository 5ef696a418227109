import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { RouteParamList } from '@/navigation/RouteParams'
import { keepLayoutOfCoveredScreens } from '@/platform/coveredScreens'

keepLayoutOfCoveredScreens()

/** The one kind of navigator in the application. */
export const { Navigator, Screen, Group } = createNativeStackNavigator<RouteParamList>()
