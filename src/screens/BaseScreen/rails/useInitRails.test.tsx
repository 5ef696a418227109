// @vitest-environment happy-dom

import { CollectionRailStoreV2 } from '@integration'
import { NavigationContext } from '@react-navigation/native'
import { renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { expect, it } from 'vitest'
import { categoryNode } from '../../../../integration/testing/categoryNode'
import { holdReply } from '../../../../integration/testing/holdReply'
import { eventually, film, idsOf, setUpRailTests, startRailService } from '../../../../integration/testing/railService'
import { useInitRails } from './useInitRails'

setUpRailTests()

const navigation = { isFocused: () => true, addListener: () => () => {} }
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation as never}>{children}</NavigationContext>
)

it('loads a rail again that was reset in the middle of its load', async () => {
  startRailService({ 'asset/list': [film(1)] })
  const first = holdReply('"pageIndex":1')
  const rail = new CollectionRailStoreV2(categoryNode())
  const rails = [rail]
  renderHook(() => useInitRails(rails), { wrapper })
  await first.isHeld
  rail.resetStore()
  first.release()
  await eventually(() => expect([rail.isReady, idsOf(rail)]).toEqual([true, [1]]))
})
