import { type RouteProp, useRoute } from '@react-navigation/native'
import type { RouteParamList, RouteParams } from './RouteParams'
import type { ScreenName } from './Screens'

/** The parameters of the surrounding route: `useRouteParams<'BaseScreen'>().link`. */
export const useRouteParams = <Name extends ScreenName>(): RouteParams<Name> =>
  useRoute<RouteProp<RouteParamList, Name>>().params as RouteParams<Name>
