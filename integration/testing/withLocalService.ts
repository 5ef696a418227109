import { afterAll, beforeEach } from 'vitest'
import { type LocalServiceOptions, startLocalService } from '../../local-service/startLocalService'

/** The local service of a test file, reset before each test. Await it at the top level of the file. */
export const withLocalService = async (options: Omit<LocalServiceOptions, 'port'> = {}) => {
  const service = await startLocalService({ ...options, port: 0 })
  beforeEach(() => service.reset())
  afterAll(() => service.close())
  return service
}
