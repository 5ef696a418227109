import { assertPresence } from '@integration'
import { when } from 'mobx'
import { afterEach, beforeEach } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { localStorage } from '@/platform/localStorage'
import { configStore } from '@/stores/configStore'
import type { DemoTitle } from '../../../integration/testing/demoTitles'
import { withDemoViewer } from '../../../integration/testing/demoViewer'
import type { DetailsRouteParams } from '../DetailsRoute'
import { detailsStore } from '../detailsStore'
import { goToDetailsScreen } from '../entry/goToDetailsScreen'

/** For a test file: the details store, with the demo viewer signed in at the local service. */
export const withDetails = () => {
  const demo = withDemoViewer()

  beforeEach(() => {
    localStorage.init()
    configStore.setFeatureFlags({ QEL_MOSAIC_ENABLED: true })
    navigationServices.setNavigator(
      createTestNavigator([
        'BaseScreen',
        'DetailsScreen',
        'DetailsScreenOverlay',
        'PlayerScreen',
        'PurchaseScreen',
        'PurchasePinScreen',
        'ActivationModal',
        'DialogPopup',
      ]),
    )
  })

  afterEach(() => {
    detailsStore.reset()
    for (const type of Object.values(ErrorType)) errorStore.clearErrors(type)
  })

  /** Presses the title's card, and gives the parameters of the route that opens. */
  const press = async (title: DemoTitle, context = 'collection'): Promise<DetailsRouteParams> => {
    await demo.root.detailsStore.init(title)
    goToDetailsScreen({ initialAsset: demo.root.detailsStore.asset, context })
    return assertPresence(navigationServices.getCurrentRoute()?.params)
  }

  return {
    demo,
    press,
    /** Presses the card and loads the details, as the screen does. */
    open: async (title: DemoTitle, context?: string) => {
      await detailsStore.init(await press(title, context))
      // The first episode of a series gets its price afterwards.
      await when(() => detailsStore.buttonsData !== undefined)
    },
  }
}
