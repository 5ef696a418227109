import { lastValueFrom, type Observable } from 'rxjs'
import { afterAll, afterEach, beforeAll, beforeEach, vi } from 'vitest'
import { qelSetConfig, qelUpdateConfig, revudaClient } from '../../integration'
import { type LocalService, startLocalService } from '../../local-service/startLocalService'
import { OttUserLoginAction } from '../../service-client'
import { failOnErrorValue } from '../common/errorValues'
import { stringToTranslationToken } from '../common/stringToTranslationToken'

/** The value of an operation that is expected to succeed. */
export const run = <T>(operation: Observable<T | Error>) => lastValueFrom(operation.pipe(failOnErrorValue<T>()))

export const named = (name: string) => ({ multilingualName: [stringToTranslationToken(name)] })

export const signIn = async (username: string) => {
  const { loginSession } = await run(revudaClient().request(new OttUserLoginAction({ username, password: 'demo' })))
  qelUpdateConfig({ zs: loginSession?.zs })
}

/**
 * Gives each test a fresh local service, signed in as the demo's administrator with German as the configured language.
 * The console is silent, and the pauses of the imports take no time.
 */
export const setUpLocalAccount = () => {
  let service: LocalService

  beforeAll(async () => {
    service = await startLocalService({ port: 0 })
  })
  afterAll(() => service.close())
  beforeEach(async () => {
    service.reset()
    qelSetConfig({ endpointUrl: service.url, clientTag: 'test', language: 'de' })
    await signIn('admin')
    for (const level of ['info', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {})
    // Streams wait with intervals; HTTP keeps its real timeouts.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] }).setTimerTickMode('nextTimerAsync')
  })
  afterEach(() => {
    vi.useRealTimers()
    vi.restoreAllMocks()
  })

  const requests = () => service.requests.filter(({ action }) => action !== 'ottuser/login')
  return {
    get service() {
      return service
    },
    /** The demo operator's account. */
    get partner() {
      return service.state.partner
    },
    actions: () => requests().map(({ action }) => action),
    /** The parameters of each request of this action. */
    sent: (name: string) => requests().flatMap(({ action, params }) => (action === name ? [params] : [])),
  }
}
