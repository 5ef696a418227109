import { expect, it } from '@jest/globals'
import { Children, isValidElement, type ReactNode } from 'react'
import { renderApplication } from './harness/renderApplication'

interface RouteProps {
  name?: string
  component?: unknown
  getComponent?: () => unknown
  children?: ReactNode
}

const findRoutes = (group: ReactNode): RouteProps[] =>
  Children.toArray(group).flatMap(child => {
    if (!isValidElement<RouteProps>(child)) return []
    return child.props.name ? [child.props] : findRoutes(child.props.children)
  })

it('finds the view of every route', async () => {
  await renderApplication()
  const { isTV } = require('../src/platform/device')
  const groups = isTV
    ? ['tv/AppMainStackGroupTV', 'tv/TVAuthenticationStackGroup', 'tv/TVOfflineAppScreensGroup']
    : ['mobile/MobileAppMainStackGroup', 'mobile/MobileAuthenticationStackGroup', 'mobile/MobileOfflineAppStackGroup']
  const routes = groups.flatMap(path => findRoutes(require(`../src/shell/stacks/${path}`)[path.split('/')[1] ?? '']()))

  expect(routes.map(route => route.name)).toEqual(expect.arrayContaining(['BaseScreen', 'OfflineScreen']))
  expect(routes.filter(route => !(route.component ?? route.getComponent?.())).map(route => route.name)).toEqual([])
})
