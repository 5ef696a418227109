import { expect, it } from '@jest/globals'
import { fireEventAsync, screen } from '@testing-library/react-native'
import { devtoolsList } from '../../src/devtools/devtoolsList'
import { device } from '../harness/device'
import { press } from '../harness/remote'
import { navigate, renderApplication } from '../harness/renderApplication'

it('opens every developer tool by touch, and goes back', async () => {
  await renderApplication()
  await navigate('DevtoolsScreen')
  for (const { title } of devtoolsList.flatMap(section => section.items)) {
    await fireEventAsync.press(await screen.findByText(title))
    expect(screen.queryByText('DevTools')).toBeNull()
    if (device.isAndroid) await press('back')
    else await fireEventAsync.press(screen.getByText('< Back'))
    await screen.findByText('DevTools')
  }
})
