import { noop } from 'rxjs'
import { stores } from '../../integration/container'
import { firstValue } from '../../integration/foundation/client/firstValue'
import { endOfDay, startOfDay } from '../../integration/foundation/utils/time'
import { signIn, startTestApplication } from '../../integration/testing/testApplication'
import { getEpgDataV2 } from '../../integration/viewing/liveTv/getEpgDataV2'
import { startLocalService } from '../../local-service/startLocalService'

const CHANNELS = 200

/** The service's replies for today's guide, asked for channel by channel as the guide does. */
export const recordGuideDay = async () => {
  const service = await startLocalService({ port: 0, channelCount: CHANNELS })
  // The boot logs its refused silent sign-in and the like, which would bury the figures.
  const { log, warn, error } = console
  Object.assign(console, { log: noop, warn: noop, error: noop })
  await startTestApplication(service.url)
  await signIn()
  Object.assign(console, { log, warn, error })
  const replies: string[] = []
  const send = globalThis.fetch
  globalThis.fetch = async (url, init) => {
    const response = await send(url, init)
    const text = await response.clone().text()
    if (text.includes('"RevudaProgramAsset"')) replies.push(text)
    return response
  }
  const channels = stores.linearRepository.linears.filter(({ channelNumber }) => channelNumber)
  for (const { id } of channels)
    await firstValue(getEpgDataV2({ startTime: startOfDay(), endTime: endOfDay(), linearIdList: [id] }))
  globalThis.fetch = send
  await service.close()
  return { replies, channelCount: channels.length }
}
