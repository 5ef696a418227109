import { expect, it, jest } from '@jest/globals'
import { screen } from '@testing-library/react-native'
import { StyleSheet, TextInput } from 'react-native'
import { device, service } from './harness/device'
import { renderApplication, renderView } from './harness/renderApplication'

it('starts without an error or a warning, as the right kind of device', async () => {
  const reports = [jest.spyOn(console, 'error'), jest.spyOn(console, 'warn')]
  await renderApplication()
  expect(require('../src/platform/device')).toMatchObject({ isTV: device.isTV, isAndroid: device.isAndroid })
  // Every device that is no operator's box warns that it can't sign in by itself.
  const messages = reports.flatMap(report => report.mock.calls).filter(([text]) => !/silent login/i.test(text))
  expect(messages).toEqual([])
})

it('reaches the local service', async () => {
  await renderApplication()
  const { endpoint } = require('../src/environment/environment').getCurrentEnvironmentParams()
  expect(endpoint).toBe(service.url)
  const texts = await (await fetch(`${endpoint}/static/dictionaries/german.json`)).json()
  expect(texts['common.back']).toBe('Zurück')
})

it('adds what the JavaScript engine lacks', async () => {
  await renderApplication()
  const numbers = [10, 9, 2]
  expect([numbers.toSorted((a, b) => a - b), numbers]).toEqual([
    [2, 9, 10],
    [10, 9, 2],
  ])
  // @ts-expect-error The engine lacks groupBy, too, so the compiler must go on refusing it.
  expect(Object.groupBy).toBeUndefined()
})

it('gives text fields no style that only the browser understands', async () => {
  const { TextInput: Field } = require('../src/ui/TextInput')
  await renderView(<Field theme={require('../src/ui/theme/Theme').offlineTheme()} />)
  expect(StyleSheet.flatten(screen.UNSAFE_getByType(TextInput).props.style)).not.toHaveProperty('outlineStyle')
})
