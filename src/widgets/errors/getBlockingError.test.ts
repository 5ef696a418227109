import { runInAction } from 'mobx'
import { expect, it } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { picture } from '@/picture/picture'
import { NOTHING } from '@/picture/recover'
import { getBlockingError } from './getBlockingError'

it.each([
  { screen: 'PlayerScreen', stream: 'running', isCovered: false },
  { screen: 'PlayerScreen', stream: 'loading', isCovered: true },
  { screen: 'PlayerScreen', stream: 'still', isCovered: false },
  { screen: 'BaseScreen', stream: 'running', isCovered: false },
  { screen: 'DetailsScreen', stream: 'running', isCovered: true },
] as const)(
  'a lost service covers $screen while its stream is $stream: $isCovered',
  ({ screen, stream, isCovered }) => {
    navigationServices.setNavigator(createTestNavigator(['BaseScreen', 'PlayerScreen', 'DetailsScreen']))
    navigationServices.navigate(screen)
    errorStore.addError({ type: ErrorType.Offline, disablePopup: true })
    runInAction(() => {
      picture.state = { ...NOTHING, stream }
    })
    expect(getBlockingError()).toBe(isCovered ? ErrorType.Offline : undefined)
    errorStore.clearAllErrors()
  },
)

it.each([
  { over: 'SignInEmailPasswordScreen', isCovered: false },
  { over: 'DetailsScreen', isCovered: true },
] as const)('a lost service covers a dialog over $over: $isCovered', ({ over, isCovered }) => {
  navigationServices.setNavigator(createTestNavigator(['BaseScreen', over, 'DialogPopup']))
  navigationServices.navigate(over)
  navigationServices.navigate('DialogPopup')
  errorStore.addError({ type: ErrorType.Offline, disablePopup: true })
  expect(getBlockingError()).toBe(isCovered ? ErrorType.Offline : undefined)
  errorStore.clearAllErrors()
})
