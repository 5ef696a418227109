import { expect, it } from '@jest/globals'
import { screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { FocusableView } from '../../src/focus/FocusableView'
import { focusRegistry } from '../../src/focus/focusRegistry'
import { press, readFocus, waitForFocus } from '../harness/remote'
import { renderApplication, renderView, waitForScreen } from '../harness/renderApplication'
import { getVideoView, startVideo } from '../harness/videoView'

it('comes back from a film to the rail that led there, and Back leads on', async () => {
  await renderApplication({ account: 'alex' })
  await waitForFocus('maxiPlay')
  await press('down', 'down', 'right')
  screen.getByTestId('focusedCard')
  const rail = focusRegistry.getCurrentFocusedFocusableId()
  await press('ok')
  await waitForScreen('DetailsScreen')
  await waitFor(() => expect(readFocus()).toMatch(/^detailsScreen-/))
  await press('ok')
  await waitForScreen('PlayerScreen')
  await waitFor(() => expect(getVideoView().props.src.uri).toContain('/vod/'))
  await startVideo()
  await waitForFocus('player-play')

  // The first press hides the controls.
  await press('back')
  await waitForScreen('PlayerScreen')
  await press('back')
  await waitForScreen('DetailsScreen')
  await waitFor(() => expect(readFocus()).toMatch(/^detailsScreen-/))
  await press('back')
  await waitForScreen('BaseScreen')
  await screen.findByTestId('focusedCard')
  expect(focusRegistry.getCurrentFocusedFocusableId()).toEqual(rail)
  await press('back')
  await waitForFocus('maxiPlay')
})

const focusedIds: string[] = []
let change: (state: { removed?: string; disabled?: string }) => void

const Buttons = () => {
  const [{ removed, disabled }, setState] = useState<Parameters<typeof change>[0]>({})
  change = setState
  return ['menu', 'first', 'second', 'third']
    .filter(id => id !== removed)
    .map(id => (
      <FocusableView
        key={id}
        focusableId={{ group: id === 'menu' ? 'menu' : 'buttons', id }}
        requestFocus={id === 'second'}
        disabled={id === disabled}
        onFocus={() => focusedIds.push(id)}
        testID={id}
      />
    ))
}

it.each([
  { event: 'goes', state: { removed: 'second' } },
  { event: 'is disabled', state: { disabled: 'second' } },
])('a focused view that $event leaves the focus to its neighbour', async ({ state }) => {
  focusedIds.length = 0
  await renderView(<Buttons />)
  await waitForFocus('second')
  change(state)
  await waitForFocus('third')
  await waitFor(() => expect(focusedIds).toEqual(['second', 'third']))
})
