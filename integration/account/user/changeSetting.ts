import { stores } from '../../container'
import { QelError } from '../../foundation/errors/QelError'
import { KeyedQueue } from '../../foundation/utils/KeyedQueue'

const changes = new KeyedQueue<string>()

/**
 * Stores one of the viewer's settings, and reads their record again. Changes of the same setting follow each other, so
 * that the last one chosen wins; none waits for the reading of the record.
 */
export const changeSetting = async <T>(key: string, save: () => Promise<T>): Promise<T> => {
  const isSameViewer = stores.loginStore.watchViewer()
  const reply = await changes.run(key, () => {
    if (!isSameViewer()) throw new QelError('The viewer has been signed out')
    return save()
  })
  await stores.userStore.loadUserData(undefined, { withRecordingSpace: false })
  return reply
}
