/*
 * Renders three names by hand and reads the resulting performance marks, whose detail is the
 * render count. Counts and the chosen root screen are module state, so the expected numbers build
 * on the steps before.
 */
import { expect, it } from 'vitest'
import { initComponent, setToggleRootScreenId, updateRender } from './renderCounter'
import { renderMetrics } from './renderMetrics'

const readMetrics = () =>
  performance.getEntriesByType('mark').map(mark => [mark.name, (mark as PerformanceMark).detail])

it('reports the renders of the chosen root screen, and counts all', () => {
  const render = () => {
    updateRender('Rail')
    updateRender('Seekbar')
    updateRender('Nobody')
  }
  initComponent('BaseScreen', 'Rail')
  initComponent('PlayerScreen', 'Seekbar')
  render()
  render()
  expect(readMetrics()).toEqual([
    ['Rail(BaseScreen)', 2],
    ['Seekbar(PlayerScreen)', 2],
  ])

  renderMetrics.clear()
  setToggleRootScreenId('PlayerScreen')
  initComponent('PlayerScreen', 'Seekbar')
  render()
  // Seekbar goes on from 2, since its root screen is unchanged; Rail is counted but not reported.
  expect(readMetrics()).toEqual([['Seekbar(PlayerScreen)', 3]])

  initComponent('PlayerScreen', 'Rail')
  render()
  expect(readMetrics()).toEqual([
    ['Rail(PlayerScreen)', 1],
    ['Seekbar(PlayerScreen)', 4],
  ])
})
