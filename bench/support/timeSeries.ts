import { when } from 'mobx'
import { noop } from 'rxjs'
import { stores } from '../../integration/container'
import { assertPresence } from '../../integration/foundation/errors/assertPresence'
import { series } from '../../integration/testing/demoTitles'
import { signIn, startTestApplication } from '../../integration/testing/testApplication'
import { startLocalService } from '../../local-service/startLocalService'

/** So long that the application's own work doesn't count beside it. */
const ROUND_TRIP_MS = 1000

/** How many requests a begun series waits for, one after another, until its episodes and its buttons are there. */
export const timeSeries = async () => {
  const service = await startLocalService({ port: 0 })
  const { log, warn, error } = console
  Object.assign(console, { log: noop, warn: noop, error: noop })
  await startTestApplication(service.url)
  await signIn()
  await when(() => stores.recordRepository.records.size > 0)
  Object.assign(console, { log, warn, error })
  const { detailsStore } = assertPresence(stores.appStore.rootStore)
  service.addFault({ delayMs: ROUND_TRIP_MS })
  const start = performance.now()
  const countTrips = () => (performance.now() - start) / ROUND_TRIP_MS
  void detailsStore.init({ ...series('The Ferry to Sandholm'), isDetailsSeries: true })
  await when(() => Boolean(detailsStore.seriesAdditionalRail?.items.length))
  const episodes = countTrips()
  await when(() => detailsStore.startEpisode !== undefined)
  const buttons = countTrips()
  await service.close()
  return { episodes, buttons }
}
